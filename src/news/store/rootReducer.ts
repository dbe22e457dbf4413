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

/** All that the screens of the news component share. */
export const rootReducer = combineReducers({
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
