import type { Dispatch } from 'redux';
import type { TagNode } from '#/tag/records';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { ChannelMessage, ResourcePage, Section } from '../records';
import { ActionTypes } from './ActionTypes';
import { isSameId } from '#/common/utils/isSameId';
import { LoadState, type LoadStateValue } from './LoadState';
import type { OneshotAction, PageAction } from './PageAction';

type Parts = Pick<OneshotAction, 'tags' | 'resources'>;

export type Delivery = ReturnType<typeof createDelivery>;

/** Hands a page the sections of one load, and hands them again with each part of their data that arrives. */
export function createDelivery(dispatch: Dispatch<PageAction>, request: number, query?: ResourceQuery) {
  let sections: readonly Section[] = [];
  let isOpen = true;
  let parts: Parts = {};
  let hasAnswered = false;
  let sectionsLoadState: LoadStateValue = LoadState.LOAD_SUCCESS;

  const answer = (action: PageAction) => {
    hasAnswered = true;
    dispatch(action);
  };
  const deliver = () =>
    answer({
      type: ActionTypes.RECEIVE_SECTIONS_ONESHOT,
      request,
      query,
      sectionsLoadState,
      sections,
      ...parts,
    });

  return {
    /** Hands nothing over yet. A page that waits for its resources gets all other parts with them. */
    begin(loaded: readonly Section[], waitsForResources = false) {
      sections = loaded;
      isOpen = !waitsForResources;
    },

    addResources(resources: ResourcePage, tags?: TagNode) {
      parts = { ...parts, resources, tags };
      isOpen = true;
      deliver();
    },

    add({ id }: Section, data: Partial<Section>) {
      sections = sections.map((section) => (isSameId(section.id, id) ? { ...section, ...data } : section));
      if (isOpen) deliver();
    },

    /** Messages go out at once. The sections below wait for them, so the page also hears when they fail. */
    tellMessages(channelMessage?: readonly ChannelMessage[]) {
      const channelMessageState = channelMessage ? LoadState.LOAD_SUCCESS : LoadState.LOAD_FAIL;
      dispatch({ type: ActionTypes.RECEIVE_CHANNEL_MESSAGE, request, channelMessageState, channelMessage });
    },

    /** Nothing, or a copy of the last visit, stands in the place of what could not be had. */
    miss() {
      dispatch({ type: ActionTypes.MISS_SECTION, request });
    },

    /** Lets the page have what there is, unless it has an answer already. */
    finish() {
      if (hasAnswered) return;
      answer({ type: ActionTypes.RECEIVE_SECTIONS, request, sectionsLoadState, sections });
    },

    /** The page fails for good: parts that still arrive come with that. */
    fail() {
      sectionsLoadState = LoadState.LOAD_FAIL;
      answer({ type: ActionTypes.RECEIVE_SECTIONS, request, sectionsLoadState, sections: null });
    },
  };
}
