import { Text } from 'react-native';
import { render, screen } from '@testing-library/react-native';
import { QZNavigatorScreen } from './QZNavigatorScreen';
import { ScreenWrapper } from './ScreenWrapper';
import type { Navigation, NavigationParams, ScreenOptions } from './types';

class Inner extends QZNavigatorScreen {
  static override qzNavigationOptions?: ScreenOptions = { title: '里面' };
  override render() {
    return <Text>{String(this.navigation.state.params?.word)}</Text>;
  }
}
class Deeper extends Inner {
  static override qzNavigationOptions = jest.fn(() => ({ title: '更里面' }));
}
class Plain extends Inner {
  static override qzNavigationOptions = undefined;
}

const navigationWith = (params?: NavigationParams) => ({ state: { key: 'route-1', params } }) as Navigation;
const optionsFor = (tov_screen: unknown) =>
  ScreenWrapper.qzNavigationOptions({ navigation: navigationWith({ tov_screen }) });

test('the wrapper shows the given screen under its own header, and keeps it', () => {
  render(<ScreenWrapper navigation={navigationWith({ tov_screen: Deeper, word: '你好' })} />);
  expect(screen.getByText('你好')).toBeOnTheScreen();
  screen.rerender(<ScreenWrapper navigation={navigationWith({ tov_screen: undefined })} />);
  expect(screen.getByText('你好')).toBeOnTheScreen();

  expect(optionsFor(Inner)).toBe(Inner.qzNavigationOptions);
  expect(optionsFor(Deeper)).toEqual({ title: '更里面' });
  expect(optionsFor(Plain)).toEqual({});
});

test.each<[string, NavigationParams | undefined, RegExp]>([
  ['nothing', undefined, /代码错误/],
  ['an empty text', { tov_screen: '' }, /代码错误/],
  ['a name', { tov_screen: 'detail' }, /继承/],
  ['another component', { tov_screen: () => null }, /继承/],
  ['the base itself', { tov_screen: QZNavigatorScreen }, /继承/],
])('%s in the place of a screen gives a notice and an empty header', (_what, params, notice) => {
  render(<ScreenWrapper navigation={navigationWith(params)} />);
  expect(screen.getByText(notice)).toBeOnTheScreen();
  expect(optionsFor(params?.tov_screen)).toEqual({});
});
