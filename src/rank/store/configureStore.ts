import { useSelector } from 'react-redux';
import { combineReducers } from 'redux';
import { createStore, enhancer } from '#/common/store/store';
import { config } from './config';
import { dimensions } from './dimensions';
import { ranks } from './ranks';

/* Every part of the page that needs a store makes one of its own, and it ends with that part. */

/** For the component's screen. */
export const createConfigStore = () => createStore(config, undefined, enhancer);

const dimensionsReducer = combineReducers({ dimensions });

/** For the tabs. */
export const createDimensionsStore = () => createStore(dimensionsReducer, undefined, enhancer);
export const useDimensionsSelector = useSelector.withTypes<ReturnType<typeof dimensionsReducer>>();

const ranksReducer = combineReducers({ ranks });

/** For each tab. */
export const createRanksStore = () => createStore(ranksReducer, undefined, enhancer);
export const useRanksSelector = useSelector.withTypes<ReturnType<typeof ranksReducer>>();
