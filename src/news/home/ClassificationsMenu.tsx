import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { DropDown } from '#/common/views/widget/DropDown';
import { UIConfig } from '#/skin/UIConfig';
import { EventType } from '../constants/EventType';
import { RouteName } from '../constants/RouteName';
import { emit, useEvent } from '../events';
import type { NewsNavigator } from '../navigator';
import type { NewsCategory } from '../records';
import { sendUsage } from '../sendUsage';
import { texts } from '../texts';
import { CategoryMenu, type CategoryMenuItem } from './CategoryMenu';

export interface ClassificationsMenuProps {
  /** Where the tab bar ends, from the window's top. */
  top: number;
  parent_category_id: string;
  navigator: NewsNavigator;
  index: number;
  bizContextId?: string;
}

const NO_TAB = {
  itemList: [] as readonly CategoryMenuItem[],
  dataType: '',
  tabIndex: 0,
  tabKey: '',
  sectionName: '',
};

/** Offers what lies below a tab that is tapped while its page shows. */
export function ClassificationsMenu(props: ClassificationsMenuProps) {
  const { top, parent_category_id, navigator, index, bizContextId } = props;
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const [tab, setTab] = useState(NO_TAB);

  const toggle = (opens: boolean) => {
    setOpen(opens);
    emit(EventType.CLASSIFICATION_BUTTON_TOGGLE, opens, parent_category_id);
  };
  useEvent(
    'CLASSIFICATION_PANEL_TOGGLE',
    (tabChanged, parentKey, categories, dataType, tabIndex, tabKey = '', sectionName) => {
      if (parentKey !== parent_category_id) return;
      // Only these tabs lack an entry for all: a classification brings its own, and pages below the home have none.
      const allKey = dataType === 'TYPE_SECTIONLIST' && parentKey === '0' ? tabKey : undefined;
      setTab({ itemList: createItemList(categories, allKey), dataType, tabIndex, tabKey, sectionName });
      toggle(!tabChanged && !isOpen && categories.length > 0);
    },
  );

  const onPressItem = ({ key, title = '' }: CategoryMenuItem) => {
    const { dataType, tabIndex, tabKey, sectionName } = tab;
    toggle(false);
    if (dataType === 'TYPE_SECTIONLIST' && key !== tabKey) {
      const passProps = { parent_category_id: key, index, bizContextId };
      navigator.push({ routeName: RouteName.OldNewsList, overRideTitle: title, passProps });
    } else {
      emit(EventType.CLASSIFICATION_CATEGORY_CHANGE, parent_category_id, tabIndex, key, index);
    }
    sendUsage('social_news_homepage_screen_click', { newsType: sectionName, newsSiftItem: title });
  };

  return (
    <DropDown visible={isOpen} top={top} shade={0.3} fades onClose={() => toggle(false)}>
      <CategoryMenu
        itemList={tab.itemList}
        maxPanelHeight={height - top - UIConfig.APPBAR_HEIGHT}
        onPressItem={onPressItem}
      />
    </DropDown>
  );
}

/** `allKey` stands for all of them together. */
function createItemList(categories: readonly NewsCategory[], allKey?: string): readonly CategoryMenuItem[] {
  const items = categories
    .filter(({ isNeedToRemoveWhenExpand }) => !isNeedToRemoveWhenExpand)
    .map(({ id, name, isSelected }) => ({ key: id, title: name, selected: isSelected }));
  if (allKey === undefined) return items;
  return [{ key: allKey, title: texts.newsList.allTitle, selected: true }, ...items];
}
