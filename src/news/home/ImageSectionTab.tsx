import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { format } from '#/common/utils/textTable';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { DropDown } from '#/common/views/widget/DropDown';
import { Grid } from '#/common/views/widget/Grid';
import { ContentImage } from '#/common/views/widget/image/ContentImage';
import { Image } from '#/common/views/widget/image/Image';
import * as FontSize from '#/skin/FontSize';
import { UIConfig } from '#/skin/UIConfig';
import type { NewsCategory } from '../records';
import defaultCover from '../res/category_default.png';
import managePicture from '../res/news_add_category_button.png';
import { texts } from '../texts';

/** What a long grid with a way to manage it leaves of the window, beside the height of a bar. */
const CLEAR_BELOW = 120;

export interface ImageSectionTabProps {
  isOpen: boolean;
  /** Where the home's pages begin, from the window's top. */
  top: number;
  columns?: number;
  sectionList: readonly NewsCategory[];
  currentTabIndex: number;
  onSelect: (position: number) => void;
  onClose: () => void;
  /** Leads to where users choose the sections that they see. */
  onManage?: () => void;
}

/** All sections of a home by their covers. */
export function ImageSectionTab(props: ImageSectionTabProps) {
  const { isOpen, top, columns = 3, sectionList, currentTabIndex, onSelect, onClose, onManage } = props;
  const { height } = useWindowDimensions();
  const maxHeight = height - top - UIConfig.APPBAR_HEIGHT - (onManage ? CLEAR_BELOW : 0);
  return (
    <DropDown visible={isOpen} top={top} shade={0.3} fades onClose={onClose}>
      <View style={[styles.panel, { maxHeight }]}>
        <ScrollView>
          <Grid
            data={sectionList}
            itemsPerRow={columns}
            renderItem={({ name = '', cover_img }, position) => (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={format(texts.accessible.imageSectionBar_cell, name)}
                accessibilityState={{ selected: position === currentTabIndex }}
                style={styles.cell}
                onPress={() => onSelect(position)}
              >
                <ContentImage dentryId={cover_img} defaultSource={defaultCover} style={styles.cover} />
                {position === currentTabIndex ? <View style={styles.frame} /> : null}
              </TouchableOpacity>
            )}
          />
        </ScrollView>
        {onManage ? (
          <TouchableOpacity accessibilityRole="button" style={styles.manage} onPress={onManage}>
            <Image source={managePicture} resizeMode="contain" style={styles.managePicture} />
            <QZText style={styles.manageTitle}>{texts.newsSection.categoryManage}</QZText>
          </TouchableOpacity>
        ) : null}
      </View>
    </DropDown>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: StaticColor.COLOR7 },
  cell: { aspectRatio: 1 },
  cover: { width: '100%', height: '100%' },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 6, borderColor: 'rgba(255, 255, 255, 0.5)' },
  manage: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderTopWidth: 0.5,
    borderTopColor: StaticColor.COLOR5,
  },
  managePicture: { width: 21, height: 12 },
  manageTitle: { marginStart: 5, fontSize: FontSize.CHARACTER4 },
});
