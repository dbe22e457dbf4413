import { useDeferredValue } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNextPage } from '#/common/utils/useNextPage';
import { ListFoot } from '#/common/views/widget/ListFoot';
import { PersonalRank } from './PersonalRank';
import { RankCard } from './RankCard';
import { RankItem } from './RankItem';
import type { RankValue } from './rankValue';
import type { RankEntry, RankUserInfo } from './records';
import { LangComponent } from './texts';
import { STYLE_ROW } from './views/Header';

/** So many rows fill a phone, and are drawn before the others. */
const FIRST_ROWS = 6;
/** So many stay drawn when they are out of sight. */
const KEPT_ROWS = 100;

export interface RankEntriesProps {
  /** More than one shows cards. */
  numColumns: number;
  data: readonly RankEntry[];
  userInfo?: RankUserInfo;
  value: RankValue;
  timestamp: string;
  /** Which page is on its way, if any. */
  loading?: 'first' | 'next';
  onRefresh: () => void;
  /** Left out while there is no next page to load. */
  onLoadMore?: () => void;
}

/** The entries of a leaderboard as rows or cards, below the user's own place. */
export function RankEntries({ numColumns, data, userInfo, loading, onLoadMore, ...props }: RankEntriesProps) {
  const { value, timestamp, onRefresh } = props;
  const nextPage = useNextPage({ last: data.at(-1), load: onLoadMore });
  return (
    <FlatList
      {...nextPage}
      numColumns={numColumns}
      data={data}
      keyExtractor={(_entry, index) => String(index)}
      renderItem={({ item, index }) =>
        numColumns > STYLE_ROW ? (
          <RankCard rank={item} value={value} timestamp={timestamp} />
        ) : (
          <RankItem
            rank={item}
            value={value}
            timestamp={timestamp}
            first={index === 0}
            last={index === data.length - 1}
          />
        )
      }
      initialNumToRender={useDeferredValue(KEPT_ROWS, FIRST_ROWS)}
      showsVerticalScrollIndicator={false}
      refreshing={loading === 'first'}
      onRefresh={onRefresh}
      ListHeaderComponent={
        userInfo ? <PersonalRank userInfo={userInfo} value={value} timestamp={timestamp} /> : null
      }
      ListFooterComponent={
        loading === 'next' ? <ListFoot isLoading text={LangComponent.loading} /> : <View style={styles.end} />
      }
    />
  );
}

const styles = StyleSheet.create({ end: { height: 10 } });
