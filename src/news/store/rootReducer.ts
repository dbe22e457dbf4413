import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import pickBy from 'lodash/pickBy';
import { combineReducers } from 'redux';
import { audit } from './audit';
import { collect } from './collect';
import { atRest, comment } from './comment';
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

/** How often the user has changed since the component was opened. */
const userChanges = (state = 0, _action: { type: 'USER_CHANGED'; wasGuest?: boolean }) => state;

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

/** All that the screens of the news component share. */
export function rootReducer(state: State | undefined, action: Action): State {
  if (!state || action.type !== 'USER_CHANGED') return slices(state, action);
  return {
    ...slices(undefined, action),
    ...forNextUser(state),
    ...(action.wasGuest && openedByGuest(state)),
  };
}

/** What a guest has opened is for all: whoever logs in to write below a news reads on where he was. */
const openedByGuest = ({ newsDetail, comment }: State) => ({
  newsDetail: { byIds: pickBy(newsDetail.byIds, (news) => news?.data) },
  comment: { ...comment, byIds: mapValues(comment.byIds, (list) => list && atRest(list)) },
});

/** What stays when the user changes. All else is one person's own, or an organisation's, and begins anew. */
const forNextUser = ({ userChanges, config, count, comment, honorPost }: State) => ({
  userChanges: userChanges + 1,
  config: omit(config, 'netConfig'),
  count: mapValues(count, (counts) => omit(counts, 'praiseInfo')),
  // Pages that show comments stay open.
  comment: { byIds: {}, allIds: [], pageCount: comment.pageCount },
  // Photos count as what somebody is writing while their editor is open.
  ...(honorPost.isOpen && { honorPost }),
});
