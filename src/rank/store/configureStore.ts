import { createStore, enhancer } from '#/common/store/store';
import { config } from './config';
import { dimensions } from './dimensions';
import { ranks } from './ranks';

/* Every part of the page that needs a store makes one of its own, and it ends with that part. */

/** For the component's screen. */
export const createConfigStore = () => createStore(config, undefined, enhancer);

/** For the tabs. */
export const createDimensionsStore = () => createStore(dimensions, undefined, enhancer);

/** For each tab. */
export const createRanksStore = () => createStore(ranks, undefined, enhancer);
