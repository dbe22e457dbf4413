import { useRef } from 'react';
import {
  Image,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { Id } from '#/common/utils/isSameId';
import {
  PAY_STATUS_VALUES,
  SHOW_COMPREHENSIVE_SORT,
  SHOW_PAY_SORT,
  SHOW_TIME_SORT,
  SORT_TITLE_VALUES,
  SORT_TYPE_RECOMMEND,
  TIME_STATUS_VALUES,
} from '../constants/ResourceQueryVo';
import { LangComponent } from '../texts';
import { FilterButton } from './FilterButton';
import filterIcon from './res/ele_filter_normal.png';
import newFilterIcon from './res/ele_filter_normal_new.png';
import chosenIcon from './res/ele_filter_pressed.png';
import newChosenIcon from './res/ele_filter_pressed_new.png';
import mapIcon from './res/icon_map_normal.png';
import scheduleIcon from './res/icon_time_normal.png';

/** Gets the row of buttons, for a drop-down to open below it. */
export type FilterPress = (anchor: View | null) => void;

export interface FilterButtonsProps {
  style?: StyleProp<ViewStyle>;
  isNewUi?: boolean;
  is_ink?: boolean;
  /** Which drop-down is open: `SHOW_…_SORT`. */
  isShowQuery?: number;
  /** By time: is it offered, and what the resource query holds. */
  filterVisible?: boolean;
  filterType?: number;
  onFilterPress?: FilterPress;
  /** By order. */
  sortVisible?: boolean;
  sortType?: number;
  onSortPress?: FilterPress;
  /** By price. */
  priceFilterVisible?: boolean;
  payType?: number;
  onPayPress?: FilterPress;
  /** The library's schedule and map. */
  showTimeVisible?: boolean;
  onShowTimePressed?: FilterPress;
  showMapVisible?: boolean;
  onShowMapPressed?: FilterPress;
  /** By tags. */
  tagsVisible?: boolean;
  selectTagIds?: readonly Id[] | null;
  onTagModalPressed?: () => void;
}

/** The ways to narrow and order the resources of a classic or V page, side by side. */
export function FilterButtons({ style, isNewUi, is_ink, isShowQuery, ...filters }: FilterButtonsProps) {
  const row = useRef<View>(null);
  const look = isNewUi ? 'v' : 'classic';
  const activeOpacity = is_ink ? 1 : 0.2;
  const { filterType = -1, sortType = -1, payType } = filters;
  const { filter, tagFilter, isZh } = LangComponent;
  const spoken = (caption = '') => [caption, filter].filter(Boolean).join(isZh() ? '' : ' ');

  const dropDown = (caption: string | undefined, marker: number, onPress?: FilterPress) => (
    <View style={styles.cell}>
      <FilterButton
        look={look}
        caption={caption}
        isOpen={isShowQuery === marker}
        accessibilityLabel={spoken(caption)}
        activeOpacity={activeOpacity}
        onPress={() => onPress?.(row.current)}
      />
      <View style={[styles.divider, isNewUi ? styles.newDivider : null]} />
    </View>
  );
  const icon = (label: string, source: number, size: ImageStyle, place: ViewStyle, onPress?: FilterPress) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={activeOpacity}
      style={[styles.iconButton, place]}
      onPress={() => onPress?.(row.current)}
    >
      <Image source={source} resizeMode="contain" style={size} />
    </TouchableOpacity>
  );

  const sortTitle =
    sortType === SORT_TYPE_RECOMMEND ? LangComponent.recommendValue : SORT_TITLE_VALUES[sortType];
  const price = (payType && PAY_STATUS_VALUES[payType]) || LangComponent.price;
  const tagLook = TAG_LOOKS[look][filters.selectTagIds?.length ? 'chosen' : 'none'];
  return (
    <View ref={row} collapsable={false} style={[styles.row, style]}>
      {filters.filterVisible
        ? dropDown(TIME_STATUS_VALUES[filterType], SHOW_TIME_SORT, filters.onFilterPress)
        : null}
      {filters.sortVisible ? dropDown(sortTitle, SHOW_COMPREHENSIVE_SORT, filters.onSortPress) : null}
      {filters.priceFilterVisible ? dropDown(price, SHOW_PAY_SORT, filters.onPayPress) : null}
      {filters.showTimeVisible
        ? icon(
            LangComponent.schedule,
            scheduleIcon,
            styles.scheduleIcon,
            styles.schedule,
            filters.onShowTimePressed,
          )
        : null}
      {filters.showMapVisible
        ? icon(LangComponent.map, mapIcon, styles.mapIcon, styles.map, filters.onShowMapPressed)
        : null}
      {filters.tagsVisible ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={spoken(tagFilter)}
          activeOpacity={activeOpacity}
          style={styles.tags}
          onPress={() => filters.onTagModalPressed?.()}
        >
          <Image source={tagLook.icon} style={isNewUi ? styles.newTagIcon : styles.tagIcon} />
          <QZText style={[styles.tagText, { color: tagLook.color }]}>{filter}</QZText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 44,
    paddingStart: 5,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR9,
    backgroundColor: StaticColor.COLOR7,
  },
  // Longer captions get more room, so that all of them stay on one line on most phones.
  cell: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', paddingHorizontal: 1 },
  divider: { position: 'absolute', end: 0, width: 0.5, height: 35, backgroundColor: '#e5e5e5' },
  newDivider: { height: 24 },
  // The icons take only the room that the captions leave.
  iconButton: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    maxWidth: 35,
    height: 44,
  },
  schedule: { marginStart: 5 },
  scheduleIcon: { width: 22, height: 16 },
  map: { marginEnd: 5 },
  mapIcon: { width: 20, height: 16 },
  tags: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 12 },
  tagIcon: { width: 9, height: 9 },
  newTagIcon: { width: 14, height: 14 },
  tagText: { marginStart: 6, fontSize: 14 },
});

/** Of the button for tags, by whether some are chosen. */
const TAG_LOOKS = {
  classic: {
    none: { icon: filterIcon, color: StaticColor.COLOR1 },
    chosen: { icon: chosenIcon, color: StaticColor.COLOR1 },
  },
  v: {
    none: { icon: newFilterIcon, color: StaticColor.COLOR2 },
    chosen: { icon: newChosenIcon, color: '#3478f6' },
  },
};
