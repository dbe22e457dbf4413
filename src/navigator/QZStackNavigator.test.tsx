import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Keyboard, Text, TextInput } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { createRootGenerator } from './createRootGenerator';
import { QZNavigatorScreen } from './QZNavigatorScreen';
import { QZStackNavigator } from './QZStackNavigator';
import type { Navigation } from './types';

const seen: string[] = [];

class Home extends QZNavigatorScreen {
  static override screenName = 'home';
  static override qzNavigationOptions = ({ navigation }: { navigation: Navigation }) => ({
    title: `Home ${String(navigation.state.params?.name ?? '')}`,
  });
  override screenDidAppear = () => void seen.push('home appears');
  override screenDidDisappear = () => void seen.push('home disappears');

  override render() {
    return (
      <>
        <TextInput placeholder="note" />
        <Text onPress={() => this.navigation.push('detail', { id: 7 })}>open</Text>
        <Text onPress={() => this.navigation.setParams({ name: 'again' })}>rename</Text>
        <Text onPress={() => this.navigation.push('nowhere')}>lose</Text>
      </>
    );
  }
}

class Detail extends QZNavigatorScreen {
  static override screenName = 'detail';
  override screenDidAppear = () => void seen.push('detail appears');

  override render() {
    const { state, goBack } = this.navigation;
    return <Text onPress={goBack}>{`detail ${String(state.params?.id)} at ${state.key}`}</Text>;
  }
}

const appComponentGenerator = createRootGenerator({ mainScreen: Home, restScreens: [Detail] });

function open() {
  const Root = appComponentGenerator();
  return render(<Root />);
}

const slide = () => act(() => jest.advanceTimersByTime(1000));

beforeEach(() => {
  jest.useFakeTimers();
  fakeHost();
  seen.length = 0;
  QZStackNavigator.stackConfig = {};
});

test('a screen opens above another, which stays as it was left', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  open();
  fireEvent.changeText(screen.getByPlaceholderText('note'), 'kept');
  fireEvent.press(screen.getByText('open'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  slide();
  expect(screen.queryByText('open')).toBeNull();
  fireEvent.press(screen.getByText('detail 7 at route-1'));
  expect(dismiss).toHaveBeenCalledTimes(2);
  slide();
  expect(screen.queryByText(/^detail/)).toBeNull();
  expect(screen.getByText('open')).toBeOnTheScreen();
  expect(seen).toEqual(['home appears', 'home disappears', 'detail appears', 'home appears']);
});

test('who goes back can go on at once, while the screen still leaves', () => {
  open();
  fireEvent.press(screen.getByText('open'));
  slide();
  fireEvent.press(screen.getByText('detail 7 at route-1'));
  fireEvent.press(screen.getByText('open'));
  slide();
  expect(screen.getByText('detail 7 at route-2')).toBeOnTheScreen();
  expect(screen.queryByText('detail 7 at route-1')).toBeNull();
});

test('a screen that fails when it is told that it has appeared stays', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(seen, 'push').mockImplementationOnce(() => {
    throw new Error('no such field');
  });
  open();
  expect(report).toHaveBeenCalledTimes(1);
  expect(screen.getByText('open')).toBeOnTheScreen();
  report.mockRestore();
});

test('two taps at once open one screen', () => {
  open();
  act(() => {
    fireEvent.press(screen.getByText('open'));
    fireEvent.press(screen.getByText('open'));
  });
  slide();
  fireEvent.press(screen.getByText('detail 7 at route-1'));
  slide();
  expect(screen.getByText('open')).toBeOnTheScreen();
});

test('new parameters reach the header', () => {
  open();
  fireEvent.press(screen.getByText('rename'));
  expect(screen.getByText('Home again')).toBeOnTheScreen();
});

test('a header that fails gives way to a way back until it has what it needs, and the screen stays', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  const titled = jest.spyOn(Home, 'qzNavigationOptions').mockImplementation(({ navigation }) => {
    if (!navigation.state.params) throw new Error('no such field');
    return { title: 'Home at last' };
  });
  open();
  expect(screen.getByText('open')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('返回'));
  expect(globalThis.qzHost.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalled();
  fireEvent.press(screen.getByText('rename'));
  expect(screen.getByText('Home at last')).toBeOnTheScreen();
  titled.mockRestore();
  report.mockRestore();
});

test('the route configuration can name the first screen and its parameters', () => {
  QZStackNavigator.stackConfig = { initialRouteName: 'detail', initialRouteParams: { id: 3 } };
  open();
  expect(screen.getByText('detail 3 at Init-detail')).toBeOnTheScreen();
});

test('an unknown route shows the not-found screen', () => {
  open();
  fireEvent.press(screen.getByText('lose'));
  expect(screen.getByText('404 NOT FOUND')).toBeOnTheScreen();
  expect(screen.getByText('Error')).toBeOnTheScreen();
});

test('a screen that fails can be tried again and left, and takes no other with it', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  const draw = jest.spyOn(Detail.prototype, 'render').mockImplementation(() => {
    throw new Error('no such field');
  });
  open();
  fireEvent.press(screen.getByText('open'));
  expect(report).toHaveBeenCalled();
  draw.mockRestore();
  fireEvent.press(screen.getByText('重试'));
  expect(screen.getByText('detail 7 at route-1')).toBeOnTheScreen();
  report.mockRestore();
});

test('the back key leaves a deeper screen and leaves the first one to the host', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove: () => {} });
  open();
  fireEvent.press(screen.getByText('open'));
  const pressBack = () => {
    let taken: unknown;
    act(() => {
      taken = Reflect.apply(listen.mock.calls[0]?.[1] as () => boolean, undefined, []);
    });
    return taken;
  };
  expect(pressBack()).toBe(true);
  slide();
  expect(screen.getByText('open')).toBeOnTheScreen();
  expect(pressBack()).toBe(false);
});
