import { memo } from 'react';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { TabView } from '#/tabview/TabView';
import { BottomPanel } from './BottomPanel';
import type { CategoryProps } from './types';

/** A page for each category, under tabs. */
export const CategoryDropdown = memo(function CategoryDropdown({
  items,
  itemMode,
  onTitlePress,
  onItemPress,
  renderTitle,
  renderItem,
}: CategoryProps) {
  return (
    <TabView renderTabBar={() => <DefaultTabBar />}>
      {items.map(
        (category, index) =>
          category && (
            <BottomPanel
              key={index}
              tabLabel={category.name}
              category={category}
              itemMode={itemMode}
              onTitlePress={onTitlePress}
              onItemPress={onItemPress}
              renderTitle={renderTitle}
              renderItem={renderItem}
            />
          ),
      )}
    </TabView>
  );
});
