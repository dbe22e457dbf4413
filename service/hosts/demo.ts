import type { Routes } from '../router';

/** Something to load, for the widgets that show how loading goes. */
export const demo: Routes = {
  'GET /v1/greeting': () => ({ text: '你好' }),
};
