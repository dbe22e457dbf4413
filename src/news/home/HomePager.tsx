import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from '#/tabview/TabView';
import { isOn } from '../constants/CmpConfigKey';
import { EventType } from '../constants/EventType';
import { RouteName } from '../constants/RouteName';
import { emit, useEvent } from '../events';
import type { ScreenProps } from '../navigator';
import { sendUsage } from '../sendUsage';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { toggleClassificationSectionState } from '../store/sectionActions';
import type { Home } from '../store/sectionList';
import { imageTabStateCreator, onTabChanged, onTabSelected } from '../store/tabActions';
import { texts } from '../texts';
import { CategoryDropDownButton } from './CategoryDropDownButton';
import { ClassificationsMenu } from './ClassificationsMenu';
import { DropDownButton } from './DropDownButton';
import { layoutOf, showsCovers } from './homeLayout';
import { HomePage } from './HomePage';
import { HomeTabBar, MENU_BAR_HEIGHT } from './HomeTabBar';
import { ImageSectionTab } from './ImageSectionTab';
import { ListImageTitleView } from './ListImageTitleView';
import { NavMoreMenu } from './NavMoreMenu';
import { RNCustomBar } from './RNCustomBar';

export interface HomePagerProps extends ScreenProps<'OldNewsList'> {
  home: Home;
  /** The category that shows first. */
  defaultSectionId?: string;
  isFromInsideContainer?: string;
  shouldHideInteraction?: boolean;
}

/** The pages of a news home, and all that leads from one to another. */
export function HomePager({ home, navigator, ...props }: HomePagerProps) {
  const { source, parent_category_id, index, bizContextId, defaultSectionId } = props;
  const dispatch = useNewsDispatch();
  const isTabSingle = useNewsSelector(({ mainPage }) => mainPage.data.length < 2);
  const pager = useRef<TabView>(null);
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);

  const parentKey = source || parent_category_id;
  const layout = layoutOf(home, parentKey, source);
  const { tabs, bar, button } = layout;
  const hasCovers = showsCovers(home);

  const stored = home.selectedTabIndex[parentKey];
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
    // Else somebody has chosen the tab elsewhere, and the pager has followed.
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

  const closeCovers = () => dispatch(imageTabStateCreator(false, index));
  const manage = () => {
    closeCovers();
    const text = texts.newsSection.categoryManage;
    navigator.push({ routeName: RouteName.CategorySubscribe, text, passProps: { index, bizContextId } });
  };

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
      shouldHideInteraction={props.shouldHideInteraction}
    />
  ));
  return (
    <View style={styles.home}>
      {hasCovers && !isTabSingle ? (
        <RNCustomBar
          isStackTop
          title={<ListImageTitleView sIndex={index} />}
          right={<NavMoreMenu index={index} />}
        />
      ) : null}
      <View
        ref={frame}
        style={styles.home}
        onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
      >
        {pages.length === 1 && !bar ? (
          pages
        ) : (
          <TabView
            ref={pager}
            initialPage={selected}
            scrollWithoutAnimation
            renderTabBar={() => (
              <HomeTabBar
                layout={layout}
                parentKey={parentKey}
                onPressCurrent={(i) => toggleMenu(false, i)}
              />
            )}
            onChangeTab={onChangeTab}
          >
            {pages}
          </TabView>
        )}
        {button === 'allSections' ? (
          <DropDownButton
            top={top}
            columns={home.config.columns}
            sectionList={tabs}
            parent_category_id={parentKey}
            index={index}
          />
        ) : null}
        {button === 'subscription' ? (
          <CategoryDropDownButton isMultiSectionStyle={bar === 'expanding'} onPress={manage} />
        ) : null}
      </View>
      {hasCovers ? (
        <ImageSectionTab
          isOpen={home.showImageTab}
          top={top}
          columns={home.config.columns}
          sectionList={tabs}
          currentTabIndex={selected}
          onSelect={(position) => {
            closeCovers();
            dispatch(onTabSelected(position, parentKey, index));
          }}
          onClose={closeCovers}
          onManage={home.subscriptionList.length > 0 ? manage : undefined}
        />
      ) : null}
      {bar === 'expanding' ? (
        <ClassificationsMenu
          top={top + MENU_BAR_HEIGHT}
          parent_category_id={parentKey}
          navigator={navigator}
          index={index}
          bizContextId={bizContextId}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ home: { flex: 1 } });
