import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { backPicture } from '#/common/views/widget/backPicture';
import { Image } from '#/common/views/widget/image/Image';
import { Toolbar } from '#/common/views/widget/Toolbar';
import type { Navigation } from '#/navigator/types';
import { UIConfig } from '#/skin/UIConfig';
import type { AppPictures } from '../api';
import appIcon from '../res/icon_normal.png';
import { LangComponent } from '../texts';
import { FoldText } from '../views/FoldText';
import { PageContent } from '../views/PageContent';

export interface AppPageProps extends Partial<AppPictures> {
  navigation: Navigation;
  /** A value of `PageState`. */
  state: number;
  onRetry: () => void;
  title?: string;
  description?: string;
  /** Stands below the title. */
  score?: ReactNode;
  /** What can be done with the app, along the lower edge. */
  actions: ReactNode;
  /** What else there is to tell, below the introduction. */
  children?: ReactNode;
}

/** Presents an app: its name, its screenshots and its introduction. */
export function AppPage({
  navigation,
  state,
  onRetry,
  icon,
  title,
  screenshots = [],
  description,
  score,
  actions,
  children,
}: AppPageProps) {
  return (
    <View style={styles.page}>
      <Toolbar navigation={navigation} title={LangComponent.app_detail_title} navIcon={backPicture()} />
      <PageContent
        state={state}
        onRetry={onRetry}
        content={
          <>
            <ScrollView>
              <View style={styles.head}>
                <Image source={{ uri: icon }} defaultSource={appIcon} style={styles.icon} />
                <View style={styles.names}>
                  <QZText style={styles.title} numberOfLines={2}>
                    {title}
                  </QZText>
                  {score}
                </View>
              </View>
              <ScrollView
                horizontal
                scrollsToTop={false}
                showsHorizontalScrollIndicator={false}
                style={styles.strip}
                contentContainerStyle={styles.screenshots}
              >
                {screenshots.map((uri, index) => (
                  <Image key={index} source={{ uri }} style={styles.screenshot} />
                ))}
              </ScrollView>
              <FoldText
                title={LangComponent.app_detail_introduce}
                text={description}
                openText=""
                closeText=""
              />
              {children}
            </ScrollView>
            <View style={styles.actions}>{actions}</View>
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10, minHeight: 90, padding: 10 },
  icon: { width: 70, height: 70, borderRadius: 16 },
  names: { flex: 1, rowGap: 6 },
  title: { fontSize: FontSize.CHARACTER4 },
  strip: {
    height: 293,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: StaticColor.COLOR8,
  },
  screenshots: { columnGap: 10, padding: 10 },
  screenshot: {
    width: 153,
    height: 273,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: StaticColor.COLOR8,
  },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60 + UIConfig.HOMEBAR_HEIGHT,
    paddingBottom: UIConfig.HOMEBAR_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: StaticColor.COLOR8,
  },
});
