import { State } from '#/common/store/State';
import { PageState } from './PageState';

test.each([
  [State.SUCCESS, [0], PageState.CONTENT],
  [State.SUCCESS, ' ', PageState.CONTENT],
  [State.SUCCESS, [], PageState.EMPTY],
  [State.SUCCESS, {}, PageState.EMPTY],
  [State.SUCCESS, undefined, PageState.EMPTY],
  [State.SUCCESS, 42, PageState.EMPTY],
  [State.FAIL, [1], PageState.FAIL],
  [State.LOADING, [1], PageState.LOADING],
  [State.UNDEFINED, [1], PageState.LOADING],
  [undefined, [1], PageState.LOADING],
  [PageState.FAIL, [1], PageState.LOADING],
])('the load state %j with %j gives the page state %j', (loadState, data, pageState) => {
  expect(PageState.fromLoadState(loadState, data)).toBe(pageState);
});
