import { combineReducers } from 'redux';
import { audit } from './audit';
import { config } from './config';
import { count } from './count';
import { dropDownButtion } from './dropDownButtion';
import { mainPage } from './mainPage';
import { newsList } from './newsList';
import { sectionList } from './sectionList';

/** All that the screens of the news component share. */
export const rootReducer = combineReducers({
  mainPage,
  sectionList,
  newsList,
  dropDownButtion,
  config,
  count,
  audit,
});
