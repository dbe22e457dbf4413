import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator } from '../navigator';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import type { Home } from '../store/sectionList';
import { imageTabStateCreator, onTabSelected } from '../store/tabActions';
import { texts } from '../texts';
import { CategoryDropDownButton } from './CategoryDropDownButton';
import { ClassificationsMenu } from './ClassificationsMenu';
import { DropDownButton } from './DropDownButton';
import { showsCovers, type HomeLayout } from './homeLayout';
import { MENU_BAR_HEIGHT } from './HomeTabBar';
import { ImageSectionTab } from './ImageSectionTab';
import { ListImageTitleView } from './ListImageTitleView';
import { NavMoreMenu } from './NavMoreMenu';
import { RNCustomBar } from './RNCustomBar';

export interface HomeFrameProps {
  home: Home;
  layout: HomeLayout;
  parentKey: string;
  selected: number;
  index: number;
  bizContextId?: string;
  navigator: NewsNavigator;
  /** The home's pages, with their tab bar where they have one. */
  children: ReactNode;
}

/** What stands around the pages of a news home and opens over them, to lead from one to another. */
export function HomeFrame({ home, layout, parentKey, selected, children, ...place }: HomeFrameProps) {
  const { index, bizContextId, navigator } = place;
  const { tabs, bar, button } = layout;
  const { columns } = home.config;
  const hasCovers = showsCovers(home);
  const dispatch = useNewsDispatch();
  const isOneOfSeveral = useNewsSelector(({ mainPage }) => mainPage.data.length > 1);
  const pages = useRef<View>(null);
  const [top, setTop] = useState(0);

  const closeCovers = () => dispatch(imageTabStateCreator(false, index));
  const manage = () => {
    closeCovers();
    const text = texts.newsSection.categoryManage;
    navigator.push({ routeName: RouteName.CategorySubscribe, text, passProps: { index, bizContextId } });
  };
  return (
    <>
      {hasCovers && isOneOfSeveral ? (
        <RNCustomBar
          isStackTop
          title={<ListImageTitleView sIndex={index} />}
          right={<NavMoreMenu index={index} />}
        />
      ) : null}
      <View
        ref={pages}
        style={styles.pages}
        onLayout={() => pages.current?.measureInWindow((_x, y) => setTop(y))}
      >
        {children}
        {button === 'allSections' ? (
          <DropDownButton
            top={top}
            columns={columns}
            sectionList={tabs}
            parent_category_id={parentKey}
            index={index}
          />
        ) : null}
        {button === 'subscription' ? (
          <CategoryDropDownButton isMultiSectionStyle={bar === 'expanding'} onPress={manage} />
        ) : null}
      </View>
      {hasCovers ? (
        <ImageSectionTab
          isOpen={home.showImageTab}
          top={top}
          columns={columns}
          sectionList={tabs}
          currentTabIndex={selected}
          onSelect={(position) => {
            closeCovers();
            dispatch(onTabSelected(position, parentKey, index));
          }}
          onClose={closeCovers}
          onManage={home.subscriptionList.length > 0 ? manage : undefined}
        />
      ) : null}
      {bar === 'expanding' ? (
        <ClassificationsMenu {...place} top={top + MENU_BAR_HEIGHT} parent_category_id={parentKey} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
