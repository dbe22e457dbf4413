import { PureComponent } from 'react';
import { CategoryDropdown } from './CategoryDropdown';
import { CategoryVertical } from './CategoryVertical';
import type { CategoryProps, ItemMode } from './types';

/** A catalogue of categories and their items, in two panes or under tabs. */
export class Category extends PureComponent<CategoryProps & { type?: string }> {
  static readonly VERTICAL = 'vertical';
  static readonly DROPDOWN = 'dropdown';
  static readonly PLAIN = 'plain';
  static readonly ITEM_MODE_TEXT: ItemMode = 'text';
  static readonly ITEM_MODE_TEXT_AND_IMAGE: ItemMode = 'imageAndText';

  override render() {
    const { type = Category.VERTICAL, ...props } = this.props;
    if (type === Category.VERTICAL) return <CategoryVertical {...props} />;
    if (type === Category.DROPDOWN) return <CategoryDropdown {...props} />;
    return null;
  }
}
