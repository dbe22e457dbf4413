import { useNewsSelector } from '../store/configureStore';
import type { CommentInfo } from '../comment/CommentInfo';

/* All that the detail page of a news shows and asks of comments, likes, favourites and shares. */

export { CollectItem } from '../collect/CollectItem';
export { CollectLoading } from '../collect/CollectLoading';
export type { CommentInfo } from '../comment/CommentInfo';
export { ReportActionSheet, type ReportActionSheetHandle } from '../comment/ReportActionSheet';
export type { CommentInputHandle as InteractionBarHandle } from '../comment/useCommentText';
export { getCollectionInfo } from '../store/collectActions';
export { requestComments, sendComment } from '../store/commentActions';
export { requestCount } from '../store/countActions';
export { InteractionBar, type InteractionBarProps } from './InteractionBar';

const NO_COMMENTS: readonly CommentInfo[] = [];

/** The comments of a news that the store holds. The same list as before until one of them changes. */
export function useComments(newsId: string): readonly CommentInfo[] {
  return useNewsSelector(({ comment }) => comment.byIds[newsId]?.items ?? NO_COMMENTS);
}
