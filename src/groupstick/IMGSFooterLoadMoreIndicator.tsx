import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { texts } from './texts';

export const IMGSFooterLoadMoreIndicatorState = { Hide: 1, Loading: 2, NoMoreData: 3, Normal: 4 } as const;

type FootState = (typeof IMGSFooterLoadMoreIndicatorState)[keyof typeof IMGSFooterLoadMoreIndicatorState];

const WORDS = {
  [IMGSFooterLoadMoreIndicatorState.Hide]: '',
  [IMGSFooterLoadMoreIndicatorState.Loading]: texts.loadMore.loading,
  [IMGSFooterLoadMoreIndicatorState.NoMoreData]: texts.loadMore.noMoreData,
  [IMGSFooterLoadMoreIndicatorState.Normal]: texts.loadMore.loadMore,
};

/** Stands below the list and says whether there is more. */
export function IMGSFooterLoadMoreIndicator({ footState }: { footState: FootState }) {
  if (footState === IMGSFooterLoadMoreIndicatorState.Hide) return null;
  return (
    <View style={styles.row}>
      {footState === IMGSFooterLoadMoreIndicatorState.Loading ? <ActivityIndicator /> : null}
      <QZText style={styles.text}>{WORDS[footState]}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    minHeight: 34,
  },
  text: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER5 },
});
