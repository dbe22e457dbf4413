import type { FetchMode } from '../list/ListState';
import { configureStore } from './configureStore';

test('a next page that comes after the list has begun anew is not taken for the one that is asked for now', () => {
  const store = configureStore();
  const ask = (mode: keyof typeof FetchMode) => {
    const request = { honorScopeID: '1', mode };
    store.dispatch({ type: 'HONOR_FETCH_ACTION', request });
    return (newest: number) => {
      const items = Array.from({ length: 15 }, (_, index) => ({ id: String(newest - index) }));
      store.dispatch({
        type: 'HONOR_RECEIVE_ACTION',
        request,
        page: { items, records: 15, hasCategory: true },
      });
    };
  };
  ask('FIRSTLOADING')(60);
  const late = ask('LOADINGMORE');
  ask('REFRESHING')(59);
  const next = ask('LOADINGMORE');
  late(45);
  next(44);
  const held = store.getState().honorList.articles['1']?.items.map(({ id }) => Number(id));
  expect(held).toEqual(Array.from({ length: 30 }, (_, index) => 59 - index));
});
