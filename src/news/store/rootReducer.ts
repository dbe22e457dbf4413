import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import { combineReducers } from 'redux';
import { audit } from './audit';
import { collect } from './collect';
import { comment } from './comment';
import { config } from './config';
import { count } from './count';
import { dropDownButtion } from './dropDownButtion';
import { honorList } from './honorList';
import { honorPost } from './honorPost';
import { mainPage } from './mainPage';
import { newsDetail } from './newsDetail';
import { newsList } from './newsList';
import { praise } from './praise';
import { sectionList } from './sectionList';

/** How often another user has come, or none. */
const userChanges = (state = 0, { type }: { type: 'USER_CHANGED' }) =>
  type === 'USER_CHANGED' ? state + 1 : state;

const slices = combineReducers({
  userChanges,
  mainPage,
  sectionList,
  newsList,
  dropDownButtion,
  config,
  count,
  comment,
  praise,
  collect,
  honorList,
  honorPost,
  audit,
  newsDetail,
});

type State = ReturnType<typeof slices>;
type Action = Parameters<typeof slices>[1];

/** All that the screens of the news component share. With each change of user, what is one person's own begins anew. */
export const rootReducer = (state: State | undefined, action: Action): State =>
  slices(state && action.type === 'USER_CHANGED' ? withoutOwn(state) : state, action);

const {
  mainPage: noHomes,
  collect: noFavourites,
  audit: noMessages,
} = slices(undefined, { type: 'USER_CHANGED' });

const withoutOwn = (state: State): State => ({
  ...state,
  mainPage: noHomes,
  collect: noFavourites,
  audit: noMessages,
  count: mapValues(state.count, (counts) => omit(counts, 'praiseInfo')),
});
