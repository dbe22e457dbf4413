import { Fragment, PureComponent } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CategoryCell } from './CategoryCell';
import type { CategoryProps, CategoryRecord } from './types';

export interface LeftPanelProps extends Pick<CategoryProps, 'onCategoryPress' | 'renderCategory'> {
  categories: CategoryProps['items'];
  /** Left out, it means a category without an id. */
  defaultSelectedId?: unknown;
  style?: StyleProp<ViewStyle>;
}

interface State {
  selected?: CategoryRecord;
}

/**
 * The column of categories. It chooses the first one itself; rows of the owner's cannot be chosen. Every choice
 * is told once it can be seen; the same one again is told, too, but draws nothing.
 */
export class LeftPanel extends PureComponent<LeftPanelProps, State> {
  override state: State = { selected: firstChoice(this.props) };

  override componentDidMount() {
    this.props.onCategoryPress?.(this.state.selected);
  }

  private select = (selected: CategoryRecord) =>
    this.setState({ selected }, () => this.props.onCategoryPress?.(selected));

  override render() {
    const { categories, renderCategory, style } = this.props;
    return (
      <ScrollView contentContainerStyle={[styles.list, style]}>
        {categories.map((category, index) => {
          if (!category) return null;
          const isSelected = category === this.state.selected;
          return (
            <Fragment key={index}>
              {renderCategory?.(category, isSelected, index) || (
                <CategoryCell category={category} isSelected={isSelected} onPress={this.select} />
              )}
            </Fragment>
          );
        })}
      </ScrollView>
    );
  }
}

function firstChoice({ categories, defaultSelectedId }: LeftPanelProps): CategoryRecord | undefined {
  const records = categories.filter((category) => category !== null);
  return records.find(({ id }) => id === defaultSelectedId) ?? records[0];
}

const styles = StyleSheet.create({ list: { width: 104 } });
