import { ListFoot } from '#/common/views/widget/ListFoot';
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
  const isLoading = footState === IMGSFooterLoadMoreIndicatorState.Loading;
  return <ListFoot isLoading={isLoading} text={WORDS[footState]} />;
}
