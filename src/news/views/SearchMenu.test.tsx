import { NativeModules, Platform } from 'react-native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { fakeHost } from '#/host/testing/fakeHost';
import { initConfig } from '../store/configActions';
import { configureStore } from '../store/configureStore';
import { SearchMenu, type SearchMenuProps } from './SearchMenu';

/** The button of a component with this configuration, and the host that it asks. */
async function show(searchAccess: unknown, props: SearchMenuProps = {}) {
  const getComponentConfig = (_question: unknown, ok: (text: string) => void) =>
    ok(JSON.stringify({ searchAccess }));
  const host = fakeHost({ QzInstances: { tov_kitestack: { getComponentConfig } } });
  const store = configureStore();
  await store.dispatch(initConfig());
  render(
    <Provider store={store}>
      <SearchMenu {...props} />
    </Provider>,
  );
  return { button: screen.queryByRole('button', { name: '搜索新闻' }), host };
}

test.each([
  [true, true],
  ['true', true],
  ['TRUE', false],
  [undefined, false],
])('with the access %j there is a search: %s', async (access, isThere) => {
  expect((await show(access)).button !== null).toBe(isThere);
});

const FILTER = "tags eq '7&'";

test.each([
  [{ bizContextId: 'b1', filter: FILTER }, "?bizContextId=b1&filter=tags%20eq%20'7%26'"],
  [{ scopeId: 's1', scopeType: '2' }, '?scopeId=s1&scopeType=2'],
  [{}, ''],
])('the search for %j has the address of a page', async (props, query) => {
  const { button, host } = await show(true, props);
  fireEvent.press(button);
  const page = `cmp://com.qz.tov.component.rnnews/searchView${query}`;
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({ page });
});

test('Android hosts search by themselves, where they can; one that refuses ends no page', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const startSearchActivity = jest.fn(() => Promise.reject(new Error('No search')));
  NativeModules.RNNewsSearchModule = { startSearchActivity };
  const { button, host } = await show(true, {
    bizContextId: 'b',
    filter: FILTER,
    scopeId: 's',
    scopeType: 't',
  });
  fireEvent.press(button);
  expect(startSearchActivity).toHaveBeenCalledWith('b', FILTER, 't', 's');
  await waitFor(() => expect(warn).toHaveBeenCalledWith('The host did not search'));
  delete NativeModules.RNNewsSearchModule;
  fireEvent.press(button);
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalled();
});
