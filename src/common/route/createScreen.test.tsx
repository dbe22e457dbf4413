import { Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore } from '#/common/store/store';
import { AppEventEmitter } from '#/common/utils/AppEventEmitter';
import { BaseScreen } from '#/common/views/pages/BaseScreen';
import { fakeHost } from '#/host/testing/fakeHost';
import { QZStackNavigator } from '#/navigator/QZStackNavigator';
import type { Navigation, NavigationParams, ScreenProps } from '#/navigator/types';
import { createScreen, ScreenBuilder } from './createScreen';

function navigationWith(params?: NavigationParams): Navigation {
  return { state: { key: 'Init-page', params }, setParams: jest.fn(), push: jest.fn(), goBack: jest.fn() };
}

const drawn = jest.fn();
/** Shows its properties, and lets a test read them. */
function Page(props: ScreenProps) {
  drawn(props);
  return <Text>页面</Text>;
}

const lastProps = () => drawn.mock.lastCall?.[0];
const settle = () => act(() => Promise.resolve());

beforeEach(() => drawn.mockClear());

test('a page that needs nothing shows at once, with its parameters over all else', () => {
  const Screen = createScreen(Page, 'page');
  const navigation = navigationWith({ id: '7', route: { from: 'list' } });
  render(<Screen navigation={navigation} />);
  expect(lastProps()).toEqual({
    _init: { from: 'list' },
    eventEmitter: AppEventEmitter,
    navigation,
    id: '7',
    route: { from: 'list' },
  });
});

test('what the page starts with loads once for all screens, and again from the button after a failure', async () => {
  const load = jest.fn(() => Promise.reject<object>(new Error('no network')));
  const Screen = ScreenBuilder(Page, 'page').init(load).create();
  // The host may load the bundle before there is a page to open.
  expect(load).not.toHaveBeenCalled();

  render(
    <>
      <Screen navigation={navigationWith({ route: { from: 'list', bizId: 'old' } })} />
      <Screen navigation={navigationWith()} />
    </>,
  );
  expect(load).toHaveBeenCalledTimes(1);
  expect(screen.getAllByText('加载中...')).toHaveLength(2);
  await settle();
  expect(drawn).not.toHaveBeenCalled();

  load.mockImplementation(() => Promise.resolve({ bizId: 'b1' }));
  for (const button of screen.getAllByText('重试')) fireEvent.press(button);
  expect(screen.getAllByText('加载中...')).toHaveLength(2);
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
  expect(drawn.mock.calls.map(([props]) => props._init)).toEqual([
    { from: 'list', bizId: 'b1' },
    { bizId: 'b1' },
  ]);
});

test('a promise stays as it settled, and a screen that is given its start does not wait for it', async () => {
  const Screen = ScreenBuilder(Page, 'page').init(Promise.reject(new Error())).create();
  render(<Screen navigation={navigationWith()} />);
  await settle();
  fireEvent.press(screen.getByText('重试'));
  expect(screen.getByText('加载中...')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('重试')).toBeOnTheScreen();

  const _init = { bizId: 'given' };
  render(<Screen navigation={navigationWith({ _init })} />);
  expect(lastProps()._init).toBe(_init);
  await settle();
});

test('a screen that will draw its own bar can be left while it loads and when that fails', async () => {
  const open = (init: Promise<object>, options?: object) => {
    const page = Object.assign((props: ScreenProps) => <Page {...props} />, { qzNavigationOptions: options });
    render(
      <QZStackNavigator mainScreen={ScreenBuilder(page, 'page').init(init).create()} restScreens={[]} />,
    );
  };
  const leave = () => {
    const { finishCurrentPage } = fakeHost().QzInstances.tov_kitestack ?? {};
    fireEvent.press(screen.getByLabelText('返回'));
    expect(finishCurrentPage).toHaveBeenCalled();
  };
  open(Promise.reject(new Error('no network')));
  leave();
  await settle();
  leave();

  open(Promise.resolve({}));
  await settle();
  expect(screen.getByText('页面')).toBeOnTheScreen();
  expect(screen.queryByLabelText('返回')).toBeNull();

  open(new Promise(() => {}), () => ({ title: '标题' }));
  expect(screen.getAllByLabelText('返回')).toHaveLength(1);

  fakeHost({ PageUri: { _jol_top_page: 'true' } });
  open(new Promise(() => {}));
  expect(screen.queryByLabelText('返回')).toBeNull();
});

test('init refuses true, and false takes back the waiting', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const builder = ScreenBuilder(Page, 'page')
    .init(new Promise<object>(() => {}))
    .init(true);
  expect(warn).toHaveBeenCalledWith('initPromise is empty');
  const Waiting = builder.create();
  const Ready = builder.init(false).create();
  render(<Waiting navigation={navigationWith()} />);
  expect(screen.getByText('加载中...')).toBeOnTheScreen();
  render(<Ready navigation={navigationWith()} />);
  expect(screen.getByText('页面')).toBeOnTheScreen();
  warn.mockRestore();
});

test('all screens of a class see the entries of one store', () => {
  const start = { count: 1, id: 'stored' };
  const store = createStore((state: typeof start = start, { type }) =>
    type === 'more' ? { ...state, count: state.count + 1 } : state,
  );
  const Screen = ScreenBuilder(Page, 'page').store(store).create();
  render(<Screen navigation={navigationWith({ id: 'opened' })} />);
  expect(lastProps()).toMatchObject({ count: 1, id: 'opened' });
  act(() => {
    lastProps().dispatch({ type: 'more' });
  });
  render(<Screen navigation={navigationWith()} />);
  expect(lastProps()).toMatchObject({ count: 2, id: 'stored' });
});

test('a screen carries the statics of its page, inherited ones too, and the builder works with new', () => {
  class Titled extends BaseScreen {
    static qzNavigationOptions = { title: '标题' };
    static defaultProps = {};
  }
  class Detail extends Titled {}
  const Screen = new ScreenBuilder(Detail, 'detail').create();
  expect({ ...Screen }).toEqual({ screenName: 'detail', qzNavigationOptions: { title: '标题' } });
});
