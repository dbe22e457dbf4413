import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { OwnStore } from '#/common/store/OwnStore';
import { useBackKey } from '#/common/utils/useBackKey';
import * as StaticColor from '#/common/views/base/StaticColor';
import { closeHostPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { ElScrollableTabBar } from '#/tabview/ElScrollableTabBar';
import { TabView } from '#/tabview/TabView';
import type { RankAccess } from './api';
import { Rank, type RankProps } from './Rank';
import type { Config } from './readConfig';
import { createRanksStore, useDimensionsSelector } from './store/configureStore';
import { loadDimensions } from './store/dimensions';
import { CommonStateComponent, fromLoadState } from './views/CommonStateComponent';

/** So many tabs share the bar's width; more of them scroll. */
const MOST_FIXED_TABS = 5;

export interface RankIndexProps {
  config: Config;
  access: RankAccess;
  numColumns: number;
}

/** A tab for each circle of people who are ranked. */
export function RankIndex({ config, access, numColumns }: RankIndexProps) {
  const { dimensions = [], displays, loadState, error } = useDimensionsSelector((state) => state.dimensions);
  const dispatch = useDispatch();
  const [timestamp] = useState(() => String(Date.now()));

  const fetchDimensions = useCallback(() => void dispatch(loadDimensions(access)), [dispatch, access]);
  useEffect(fetchDimensions, [fetchDimensions]);
  useBackKey(isIOS() ? undefined : closeHostPage);

  const TabBar = dimensions.length > MOST_FIXED_TABS ? ElScrollableTabBar : DefaultTabBar;
  return (
    <CommonStateComponent
      state={fromLoadState(loadState, displays && dimensions)}
      error={error}
      renderContent={() => (
        <TabView
          tabBarUnderlineStyle={styles.underline}
          tabBarActiveTextColor={StaticColor.COLOR14}
          tabBarInactiveTextColor={StaticColor.COLOR1}
          tabBarTextStyle={styles.tabText}
          renderTabBar={() => <TabBar style={styles.bar} tabStyle={styles.tab} />}
        >
          {dimensions.map(({ ranking_name, level }, index) => (
            <RankTab
              key={index}
              tabLabel={ranking_name}
              config={config}
              access={access}
              level={level}
              displays={displays ?? {}}
              timestamp={timestamp}
              numColumns={numColumns}
            />
          ))}
        </TabView>
      )}
      retryRequest={fetchDimensions}
    />
  );
}

function RankTab({ tabLabel: _, ...props }: RankProps & { tabLabel?: string }) {
  return (
    <OwnStore create={createRanksStore}>
      <Rank {...props} />
    </OwnStore>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, backgroundColor: StaticColor.COLOR7 },
  tab: { height: 44, borderBottomWidth: 0.2, borderBottomColor: StaticColor.COLOR5 },
  tabText: { fontSize: 16, fontWeight: 'normal' },
  underline: { height: 2, backgroundColor: StaticColor.COLOR14 },
});
