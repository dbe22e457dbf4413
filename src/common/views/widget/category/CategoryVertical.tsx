import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '../../base/StaticColor';
import { LeftPanel } from './LeftPanel';
import { RightPanel } from './RightPanel';
import type { CategoryProps } from './types';
import { useChoice } from './useChoice';

/** The categories, and beside them the details of the current one. */
export const CategoryVertical = memo(function CategoryVertical({
  items,
  onCategoryPress,
  renderCategory,
  style,
  dataProvider,
  ...details
}: CategoryProps) {
  const [category, setCategory] = useChoice(() => undefined, onCategoryPress);
  return (
    <View style={styles.browser}>
      <View style={styles.list}>
        <LeftPanel categories={items} onCategoryPress={setCategory} renderCategory={renderCategory} />
      </View>
      <View style={styles.divider} />
      {category ? <RightPanel {...details} category={category} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  browser: { flex: 1, flexDirection: 'row', backgroundColor: StaticColor.COLOR7 },
  list: { width: 104 },
  divider: { width: 0.5, backgroundColor: StaticColor.COLOR8 },
});
