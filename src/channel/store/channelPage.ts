import { combineReducers } from 'redux';
import { channelmessage } from './channelmessage';
import type { PageAction } from './PageAction';
import { recommendcourse } from './recommendcourse';
import { requests, stillWanted } from './requests';
import { resources } from './resources';
import { sections } from './sections';
import { tags } from './tags';

const slices = combineReducers({ sections, tags, resources, recommendcourse, channelmessage, requests });

export type ChannelPageState = ReturnType<typeof slices>;

/** All that one channel page shows, out of whatever answers arrive in whatever order. */
export function channelPage(state: ChannelPageState | undefined, action: PageAction): ChannelPageState {
  const wanted = state ? stillWanted(state.requests, action) : action;
  return state && !wanted ? state : slices(state, wanted ?? action);
}
