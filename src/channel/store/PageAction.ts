import type { TagNode } from '#/tag/records';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { ChannelMessage, RecommendPage, ResourcePage, Section } from '../records';
import type { ActionTypes } from './ActionTypes';
import type { LoadStateValue } from './LoadState';

type Types = typeof ActionTypes;

/** All that a load of the sections has brought so far. A part that comes later brings the earlier ones again. */
export interface OneshotAction {
  type: Types['RECEIVE_SECTIONS_ONESHOT'];
  request: number;
  /** What the page has asked for. */
  query?: ResourceQuery;
  /** Also tells when another part than these has failed. */
  sectionsLoadState: LoadStateValue;
  sections: readonly Section[];
  tags?: TagNode;
  resources?: ResourcePage;
}

/** What the store of a channel page takes. `request` tells when something was asked for: a higher one is newer. */
export type PageAction =
  /** What is one person's own goes. Answers to earlier requests come too late. */
  | { type: Types['CHANGE_USER']; request: number }
  | { type: Types['FORGET_RESOURCES'] }
  | {
      type: Types['FETCH_SECTIONS'];
      request: number;
      query?: ResourceQuery;
      sectionsLoadState: LoadStateValue;
    }
  | {
      type: Types['RECEIVE_SECTIONS'];
      request: number;
      sectionsLoadState: LoadStateValue;
      /** Null after a failed load. */
      sections: readonly Section[] | null;
    }
  | OneshotAction
  /** The page does without something that could not be had, or shows a copy of it. */
  | { type: Types['MISS_SECTION']; request: number }
  | {
      type: Types['FETCH_RESOURCES'];
      request: number;
      resourcesLoadState: LoadStateValue;
      query: ResourceQuery;
      isFirstPage: boolean;
    }
  | {
      type: Types['RECEIVE_RESOURCES'];
      resourcesLoadState: LoadStateValue;
      resources: ResourcePage | null;
      isFirstPage: boolean;
    }
  | { type: Types['FETCH_RECOMMEND_COURSES']; recommendCourseLoadState: LoadStateValue }
  | {
      type: Types['RECEIVE_RECOMMEND_COURSES'];
      recommendCourseLoadState: LoadStateValue;
      /** All recommendations of one section so far. Without them each section keeps its own. */
      recommendCourses?: RecommendPage;
    }
  | {
      type: Types['RECEIVE_CHANNEL_MESSAGE'];
      request: number;
      channelMessageState: LoadStateValue;
      /** Without new messages the page keeps those that it has. */
      channelMessage?: readonly ChannelMessage[];
    };

/** The copy of the last visit is older than any request. */
export const CACHED = 0;

let sent = CACHED;

export function nextRequest(): number {
  return ++sent;
}
