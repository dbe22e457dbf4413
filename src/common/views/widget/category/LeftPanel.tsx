import { memo, Fragment } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CategoryCell } from './CategoryCell';
import type { CategoryProps } from './types';
import { useChoice } from './useChoice';

export interface LeftPanelProps extends Pick<CategoryProps, 'onCategoryPress' | 'renderCategory'> {
  categories: CategoryProps['items'];
  /** Left out, it means a category without an id. */
  defaultSelectedId?: unknown;
  style?: StyleProp<ViewStyle>;
}

/** The column of categories. It chooses the first one itself; rows of the owner's cannot be chosen. */
export const LeftPanel = memo(function LeftPanel({
  categories,
  defaultSelectedId,
  onCategoryPress,
  renderCategory,
  style,
}: LeftPanelProps) {
  const [selected, select] = useChoice(() => {
    const records = categories.filter((category) => category !== null);
    return { category: records.find(({ id }) => id === defaultSelectedId) ?? records[0] };
  }, onCategoryPress);

  return (
    <ScrollView contentContainerStyle={[styles.list, style]}>
      {categories.map((category, index) => {
        if (!category) return null;
        const isSelected = category === selected;
        return (
          <Fragment key={index}>
            {renderCategory?.(category, isSelected, index) || (
              <CategoryCell category={category} isSelected={isSelected} onPress={select} />
            )}
          </Fragment>
        );
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ list: { width: 104 } });
