import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { LeftPanel } from './LeftPanel';
import { RightPanel } from './RightPanel';
import type { CategoryProps, CategoryRecord } from './types';

interface State {
  currentCategory?: CategoryRecord;
}

/** The categories, and beside them the details of the current one, which is told once they show. */
export class CategoryVertical extends PureComponent<CategoryProps, State> {
  override state: State = {};

  private choose = (currentCategory?: CategoryRecord) =>
    this.setState({ currentCategory }, () => this.props.onCategoryPress?.(currentCategory));

  override render() {
    const { items, onCategoryPress, renderCategory, style, dataProvider, ...details } = this.props;
    const { currentCategory } = this.state;
    return (
      <View style={styles.browser}>
        <View style={styles.list}>
          <LeftPanel categories={items} onCategoryPress={this.choose} renderCategory={renderCategory} />
        </View>
        <View style={styles.divider} />
        {currentCategory ? <RightPanel {...details} category={currentCategory} /> : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  browser: { flex: 1, flexDirection: 'row', backgroundColor: StaticColor.COLOR7 },
  list: { width: 104 },
  divider: { width: 0.5, backgroundColor: StaticColor.COLOR8 },
});
