import type { CommentInfo } from '../comment/CommentInfo';
import { useNewsSelector } from './configureStore';

const NO_COMMENTS: readonly CommentInfo[] = [];

/** The comments of a news that the store holds. The same list as before until one of them changes. */
export function useComments(newsId: string): readonly CommentInfo[] {
  return useNewsSelector(({ comment }) => comment.byIds[newsId]?.items ?? NO_COMMENTS);
}
