import { memo } from 'react';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { ElScrollableTabBar } from '#/tabview/ElScrollableTabBar';
import { TabView } from '#/tabview/TabView';
import { BottomPanel } from './BottomPanel';
import type { CategoryProps } from './types';

const FEW_TABS = 4;

/** A page for each category, under tabs. */
export const CategoryDropdown = memo(function CategoryDropdown({
  items,
  itemMode,
  onTitlePress,
  onItemPress,
  renderTitle,
  renderItem,
}: CategoryProps) {
  const renderTabBar = () =>
    items.length > FEW_TABS ? (
      <ElScrollableTabBar showDropdown dropdownTitle="全部选项" dropdownModalMarginTop={44} />
    ) : (
      <DefaultTabBar />
    );
  return (
    <TabView renderTabBar={renderTabBar}>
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
