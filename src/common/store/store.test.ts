import type { UnknownAction } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { create } from './actions';
import { simple, type Loaded } from './reducers';
import { State } from './State';
import { createStore, enhancer } from './store';

const log = jest.spyOn(DebugLog, 'log').mockImplementation();

/** A store that tells which actions have reached its reducer, its own first ones aside. */
function listeningStore() {
  const reached: UnknownAction[] = [];
  const reducer = (count = 0, action: UnknownAction) => {
    if (!action.type.startsWith('@@')) reached.push(action);
    return count + 1;
  };
  return { reached, store: createStore(reducer, undefined, enhancer) };
}

test('an action with a promise becomes a pending and then a settled one, each with its meta', async () => {
  const { store, reached } = listeningStore();
  store.dispatch(create('GET', Promise.resolve('value'), 'page 1'));
  store.dispatch({ type: 'BARE', payload: Promise.reject(new Error('no')) });
  expect(reached).toEqual([{ type: 'GET_PENDING', meta: 'page 1' }, { type: 'BARE_PENDING' }]);
  await Promise.resolve();
  expect(reached.slice(2)).toEqual([
    { type: 'GET_FULFILLED', payload: 'value', meta: 'page 1' },
    { type: 'BARE_REJECTED', payload: new Error('no') },
  ]);
});

test('a function is called with the store, and what it sends enters below the promises', () => {
  const { store, reached } = listeningStore();
  const action = create('GET', Promise.resolve());
  log.mockClear();
  store.dispatch((dispatch, getState) => {
    expect(getState()).toBe(1);
    dispatch(action);
  });
  expect(reached).toEqual([action]);
  expect(log).toHaveBeenCalledWith('action', 'GET');
});

describe('a slice of what a promise brings', () => {
  interface App extends Loaded {
    id?: string;
    name?: string;
  }
  const reduce = (state: App, type: string, payload?: unknown) =>
    simple(state, { type, payload }, 'GET', (app: App) => ({ ...app, name: app.name?.toUpperCase() }));

  test('goes through its load states and keeps what it held', () => {
    let app = reduce({ id: '1' }, 'GET_PENDING');
    expect(app).toEqual({ id: '1', loadState: State.LOADING });
    app = reduce(app, 'GET_FULFILLED', { name: 'a', loadState: 7 });
    expect(app).toEqual({ id: '1', name: 'A', loadState: State.SUCCESS });
    const error = new Error('no');
    expect(reduce(app, 'GET_REJECTED', error)).toEqual({ ...app, loadState: State.FAIL, error });
  });

  test('stays the same object for every other action', () => {
    const app = { id: '1' };
    for (const type of ['GET', 'GET_MORE_PENDING', 'OTHER_FULFILLED']) expect(reduce(app, type)).toBe(app);
  });
});
