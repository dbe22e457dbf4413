import type { TagNode } from '#/tag/records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

/** The tags by which the resources can be filtered; none where the page offers no such filter. */
export interface TagsState {
  tags?: TagNode;
  tagsLoadState: LoadStateValue;
}

export function tags(
  state: TagsState = { tagsLoadState: LoadState.UNDEFINED },
  action: PageAction,
): TagsState {
  return action.type === 'RECEIVE_SECTIONS_ONESHOT'
    ? { tags: action.tags, tagsLoadState: LoadState.LOAD_SUCCESS }
    : state;
}
