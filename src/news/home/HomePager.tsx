import { useEffect, useRef } from 'react';
import { TabView } from '#/tabview/TabView';
import { isOn } from '../constants/CmpConfigKey';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
import type { ScreenProps } from '../navigator';
import { sendUsage } from '../sendUsage';
import { useNewsDispatch } from '../store/configureStore';
import { entryOf } from '../store/entryOf';
import { toggleClassificationSectionState } from '../store/sectionActions';
import type { Home } from '../store/sectionList';
import { onTabChanged } from '../store/tabActions';
import { texts } from '../texts';
import { HomeFrame } from './HomeFrame';
import { layoutOf } from './homeLayout';
import { HomePage } from './HomePage';
import { HomeTabBar } from './HomeTabBar';

export interface HomePagerProps extends ScreenProps<'OldNewsList'> {
  home: Home;
  /** The category that shows first. */
  defaultSectionId?: string;
  isFromInsideContainer?: string;
  shouldHideInteraction: boolean;
}

/** The pages of a news home. The store knows which one shows: the pager follows it, and tells it of each change. */
export function HomePager({ home, source, parent_category_id, defaultSectionId, ...props }: HomePagerProps) {
  const { index, bizContextId, navigator, shouldHideInteraction } = props;
  const parentKey = source || parent_category_id;
  const layout = layoutOf(home, parentKey, source);
  const { tabs, bar } = layout;
  const dispatch = useNewsDispatch();
  const pager = useRef<TabView>(null);

  const stored = entryOf(home.selectedTabIndex, parentKey);
  const first = tabs.findIndex(({ id }) => id === defaultSectionId);
  const selected = Math.min(stored ?? Math.max(first, 0), tabs.length - 1);
  useEffect(() => {
    if (stored !== selected) dispatch(onTabChanged(selected, parentKey, index));
    pager.current?.goToPage(selected);
  }, [dispatch, stored, selected, parentKey, index]);

  const toggleMenu = (tabChanged: boolean, i: number) => {
    const { id, items = [], sectionName = '' } = tabs[i] ?? {};
    const { dataType = '' } = home;
    const toggle = EventType.CLASSIFICATION_PANEL_TOGGLE;
    if (bar === 'expanding') emit(toggle, tabChanged, parentKey, items, dataType, i, id, sectionName);
  };
  const onChangeTab = ({ i }: { i: number }) => {
    // A pager that reaches the selected tab has only followed the store.
    if (i !== selected) {
      toggleMenu(true, i);
      const newsType = tabs[i]?.sectionName || texts.newsList.allTitle;
      if (parentKey === '0') sendUsage('social_news_homepage_screen_click', { newsType });
    }
    dispatch(onTabChanged(i, parentKey, index));
  };
  useEvent('CATEGORY_SUBSCRIBE_VIEW_CLICK', (tabIndex) => {
    if (parentKey === '0') pager.current?.goToPage(tabIndex);
  });
  useEvent('CLASSIFICATION_CATEGORY_CHANGE', (key, tabIndex, categoryKey, mainTabIndex) => {
    if (key === parentKey && mainTabIndex === index)
      dispatch(toggleClassificationSectionState(tabIndex, categoryKey, index));
  });

  const pages = tabs.map(({ id, name, url, sectionId }) => (
    <HomePage
      key={id}
      tabLabel={name}
      url={url}
      sectionId={sectionId}
      scope={home.resultScope}
      index={index}
      bizContextId={bizContextId}
      navigator={navigator}
      isFromInsideContainer={isOn(props.isFromInsideContainer)}
      shouldHideInteraction={shouldHideInteraction}
    />
  ));
  const renderTabBar = () => (
    <HomeTabBar layout={layout} parentKey={parentKey} onPressCurrent={(i) => toggleMenu(false, i)} />
  );
  return (
    <HomeFrame
      home={home}
      layout={layout}
      parentKey={parentKey}
      selected={selected}
      index={index}
      bizContextId={bizContextId}
      navigator={navigator}
    >
      {pages.length === 1 && !bar ? (
        pages
      ) : (
        <TabView
          ref={pager}
          initialPage={selected}
          scrollWithoutAnimation
          renderTabBar={renderTabBar}
          onChangeTab={onChangeTab}
        >
          {pages}
        </TabView>
      )}
    </HomeFrame>
  );
}
