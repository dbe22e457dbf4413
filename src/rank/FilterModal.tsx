import { memo, useRef, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { DropDown } from '#/common/views/widget/DropDown';
import { Grid } from '#/common/views/widget/Grid';
import { isIOS } from '#/host/platform';
import type { RankFilter, RankFilterItem } from './rankQuery';
import downPicture from './res/arrow_down_icon.png';
import { LangComponent } from './texts';

export interface FilterModalProps {
  filter: RankFilter;
  items: readonly RankFilterItem[];
  /** Hears of every choice, also of the leaderboard that shows already. */
  onSelectChanged: (rankId: string, tag: string) => void;
}

/** A bar with the name of the leaderboard that shows. All others drop down from it. */
export const FilterModal = memo(function FilterModal({ filter, items, onSelectChanged }: FilterModalProps) {
  const bar = useRef<View>(null);
  const [top, setTop] = useState<number>();
  const selected = items.find(({ rank_id, tag }) => rank_id === filter.rank_id && tag === filter.tag);
  const { title = '' } = selected ?? {};

  const show = () => bar.current?.measureInWindow((_x, y) => setTop(y));
  const hide = () => setTop(undefined);
  const choose = ({ rank_id, tag }: RankFilterItem) => {
    onSelectChanged(rank_id, tag);
    hide();
  };
  return (
    <View ref={bar} collapsable={false} style={styles.overList}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title + LangComponent.filter}
        style={[styles.bar, isIOS() ? styles.lined : styles.raised]}
        onPress={show}
      >
        <QZText style={styles.title}>{title}</QZText>
        <Image source={downPicture} style={styles.arrow} />
      </TouchableOpacity>
      <DropDown visible={top !== undefined} top={top ?? 0} shade={0.4} onClose={hide}>
        <Grid
          data={items}
          itemsPerRow={3}
          style={styles.grid}
          renderItem={(item) => {
            const isSelected = item === selected;
            const { readyselected, buttons } = LangComponent;
            return (
              <TouchableOpacity
                accessibilityRole="menuitem"
                accessibilityLabel={(isSelected ? readyselected : '') + item.title + buttons}
                style={styles.cell}
                onPress={() => choose(item)}
              >
                <QZText numberOfLines={2} style={[styles.item, isSelected ? styles.selected : null]}>
                  {item.title}
                </QZText>
              </TouchableOpacity>
            );
          }}
        />
      </DropDown>
    </View>
  );
});

const styles = StyleSheet.create({
  overList: { zIndex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    backgroundColor: StaticColor.COLOR7,
  },
  lined: { borderBottomWidth: 0.5, borderBottomColor: StaticColor.COLOR8 },
  raised: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' },
  title: { color: StaticColor.COLOR2, fontSize: 16 },
  arrow: { width: 12, height: 7, marginStart: 10 },
  grid: { backgroundColor: StaticColor.COLOR7 },
  cell: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: 48, padding: 4 },
  item: { fontSize: 16, textAlign: 'center' },
  selected: { color: StaticColor.COLOR14 },
});
