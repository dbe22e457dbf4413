import { memo, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { State } from '#/common/store/State';
import * as StaticColor from '#/common/views/base/StaticColor';
import { PageState } from '#/common/views/widget/state/PageState';
import type { RankAccess } from './api';
import { FilterModal } from './FilterModal';
import { RankEntries } from './RankEntries';
import { buildRankQuery, filterItemsOf, firstFilter, isStarRank } from './rankQuery';
import type { Config } from './readConfig';
import type { RankDisplays } from './records';
import { useRanksSelector } from './store/configureStore';
import { loadRanks } from './store/ranks';
import { CommonStateComponent, fromLoadState } from './views/CommonStateComponent';

export interface RankProps {
  config: Config;
  access: RankAccess;
  /** Of the circle of people who are ranked. */
  level: number;
  displays: RankDisplays;
  /** Goes with the address of each person's picture. */
  timestamp: string;
  numColumns: number;
}

/** The leaderboards of one circle of people: the choice among them, and the one that is chosen. */
export const Rank = memo(function Rank({
  config,
  access,
  level,
  displays,
  timestamp,
  numColumns,
}: RankProps) {
  const ranks = useRanksSelector((state) => state.ranks);
  const { data = [], taken = 0, user_info, isLastPage, query, loadState, error } = ranks;
  const dispatch = useDispatch();
  const [items] = useState(() => filterItemsOf(config, displays));
  const [filter, setFilter] = useState(() => firstFilter(config, items));
  const choose = useCallback((rank_id: string, tag: string) => setFilter({ rank_id, tag }), []);

  const fetchRanks = useCallback(
    (start: number) => {
      if (filter) dispatch(loadRanks(access, buildRankQuery(config, { ...filter, level, start })));
    },
    [dispatch, access, config, filter, level],
  );
  const refresh = useCallback(() => fetchRanks(1), [fetchRanks]);
  // Each choice makes a new filter, also that of the leaderboard which shows already.
  useEffect(refresh, [refresh]);

  const isFirstPage = query?.start === 1;
  const loading = loadState === State.LOADING ? (isFirstPage ? 'first' : 'next') : undefined;
  const hasMore = loadState === State.SUCCESS && !isLastPage;
  return (
    <View style={styles.page}>
      {filter && !config.isExamRank ? (
        <FilterModal filter={filter} items={items} onSelectChanged={choose} />
      ) : null}
      <CommonStateComponent
        state={filter ? fromLoadState(loadState, data) : PageState.EMPTY}
        error={error}
        renderContent={() => (
          <RankEntries
            // The toolkit's list cannot change its columns.
            key={numColumns}
            numColumns={numColumns}
            data={data}
            userInfo={user_info}
            value={config.isExamRank ? 'exam' : isStarRank(query?.rank_id ?? '') ? 'star' : 'other'}
            timestamp={timestamp}
            loading={loading}
            onRefresh={refresh}
            onLoadMore={hasMore ? () => fetchRanks(taken + 1) : undefined}
          />
        )}
        retryRequest={refresh}
      />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: StaticColor.COLOR10 } });
