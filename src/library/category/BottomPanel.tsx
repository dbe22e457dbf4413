import { memo } from 'react';
import { ScrollView } from 'react-native';
import { ItemsView } from './ItemsView';
import { TitleRow } from './TitleRow';
import type { DetailProps, CategoryRecord } from './types';

export interface BottomPanelProps extends Pick<
  DetailProps,
  'itemMode' | 'onTitlePress' | 'onItemPress' | 'renderTitle' | 'renderItem'
> {
  category: CategoryRecord;
  /** The name of the page's tab. */
  tabLabel: string;
}

/** The page of a category under its tab: its name for a title, and its items. */
export const BottomPanel = memo(function BottomPanel({
  category,
  itemMode,
  onTitlePress,
  onItemPress,
  renderTitle,
  renderItem,
}: BottomPanelProps) {
  const { name, detail } = category;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <TitleRow
        title={name}
        page={detail?.page}
        renderTitle={renderTitle}
        onPress={() => detail && onTitlePress?.(detail, category)}
      />
      <ItemsView
        category={category}
        items={detail?.items}
        itemMode={itemMode}
        onItemPress={onItemPress}
        renderItem={renderItem}
      />
    </ScrollView>
  );
});
