import { ScrollView, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ItemDropTab } from '#/tabview/ItemDropTab';

export interface CategoryMenuItem {
  key: string;
  title?: string;
  selected?: boolean;
}

export interface CategoryMenuProps {
  itemList: readonly CategoryMenuItem[];
  maxPanelHeight: number;
  onPressItem: (item: CategoryMenuItem) => void;
}

/** Categories to choose from. The panel is as high as they need; what does not fit scrolls. */
export function CategoryMenu({ itemList, maxPanelHeight, onPressItem }: CategoryMenuProps) {
  return (
    <ScrollView style={[styles.panel, { maxHeight: maxPanelHeight }]}>
      <View style={styles.items}>
        {itemList.map((item) => (
          <ItemDropTab
            key={item.key}
            title={item.title ?? ''}
            selected={item.selected ?? false}
            onPress={() => onPressItem(item)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 0, backgroundColor: StaticColor.COLOR7 },
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, padding: 15 },
});
