import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { DropDown } from '#/common/views/widget/DropDown';
import { Grid } from '#/common/views/widget/Grid';
import * as FontSize from '#/skin/FontSize';
import type { NewsCategory } from '../records';
import arrowDown from '../res/general_arrow_down_icon_normal.png';
import arrowUp from '../res/general_arrow_up_icon_normal.png';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { onTabSelected, toggleExpand } from '../store/tabActions';
import { texts } from '../texts';
import { BarEndButton } from './BarEndButton';

export interface DropDownButtonProps {
  /** Where the bar begins, from the window's top. */
  top: number;
  columns?: number;
  /** In the order of their tabs. */
  sectionList: readonly NewsCategory[];
  parent_category_id: string;
  index: number;
}

/** Unfolds all sections of a home at once over its bar. */
export function DropDownButton(props: DropDownButtonProps) {
  const { top, columns = 3, sectionList, parent_category_id, index } = props;
  const dispatch = useNewsDispatch();
  const { height } = useWindowDimensions();
  const { isExpand, currentTabIndex } = useNewsSelector(({ dropDownButtion }) => dropDownButtion);
  const toggle = () => dispatch(toggleExpand());
  const select = (position: number) => {
    dispatch(onTabSelected(position, parent_category_id, index));
    toggle();
  };

  const { dropDownOpen, dropDownClose } = texts.accessible;
  return (
    <>
      <BarEndButton picture={arrowDown} accessibilityLabel={dropDownOpen} onPress={toggle} />
      <DropDown visible={isExpand} top={top} shade={0.6} fades onClose={toggle}>
        <View style={styles.hintRow}>
          <QZText style={styles.hint}>{texts.newsSection.dropDownButton}</QZText>
          <BarEndButton picture={arrowUp} accessibilityLabel={dropDownClose} onPress={toggle} />
        </View>
        <ScrollView style={[styles.sections, { maxHeight: (height * 2) / 3 }]}>
          <Grid
            data={sectionList}
            itemsPerRow={columns}
            columnGap={10}
            rowGap={10}
            style={styles.grid}
            renderItem={({ name }, position) => {
              const isCurrent = position === currentTabIndex;
              return (
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityState={{ selected: isCurrent }}
                  style={[styles.cell, isCurrent ? styles.currentCell : null]}
                  onPress={() => select(position)}
                >
                  <QZText numberOfLines={2} style={[styles.name, isCurrent ? styles.currentName : null]}>
                    {name}
                  </QZText>
                </TouchableOpacity>
              );
            }}
          />
        </ScrollView>
      </DropDown>
    </>
  );
}

const styles = StyleSheet.create({
  hintRow: { justifyContent: 'center', height: 45, backgroundColor: StaticColor.COLOR7 },
  hint: { marginStart: 10, fontSize: FontSize.CHARACTER5 },
  sections: { flexGrow: 0, backgroundColor: StaticColor.COLOR7 },
  grid: { paddingHorizontal: 5, paddingBottom: 10 },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    paddingHorizontal: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#cecece',
    borderRadius: 5,
  },
  currentCell: { borderColor: StaticColor.COLOR14, backgroundColor: StaticColor.COLOR14 },
  name: { fontSize: FontSize.CHARACTER5, lineHeight: 18, textAlign: 'center' },
  currentName: { color: StaticColor.COLOR7 },
});
