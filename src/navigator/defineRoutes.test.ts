import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import { defineRoutes } from './defineRoutes';
import { QZNavigatorScreen } from './QZNavigatorScreen';
import { QZStackNavigator } from './QZStackNavigator';

class Main extends QZNavigatorScreen {
  static override screenName = 'MAIN';
}
class Detail extends QZNavigatorScreen {
  static override screenName = 'DETAIL';
}

// The host may load the bundle ahead of the request.
const routes = defineRoutes('mine', {
  mainScreen: Main,
  restScreens: [Detail],
  pages: { detail: { screen: Detail, params: ({ id, other }) => ({ id, other }) } },
});
const before = { mode: 'card', initialRouteName: 'old' };

function open(componentId: string, pageName?: string) {
  const log = jest.spyOn(DebugLog, 'log').mockClear();
  fakeHost({
    PageUri: {
      _jol_component_id: componentId,
      _jol_page_name: pageName,
      _jol_page_param: { id: '7', secret_key: 's3cret' },
    },
  });
  QZStackNavigator.stackConfig = before;
  routes.chooseFirst?.();
  return JSON.stringify(log.mock.calls);
}

test.each([
  ['detail', 'DETAIL', { id: '7', other: undefined }],
  ['unknown', 'MAIN', null],
  ['constructor', 'MAIN', null],
  [undefined, 'MAIN', null],
])('the page %s opens %s', (pageName, initialRouteName, initialRouteParams) => {
  open('mine', pageName);
  expect(QZStackNavigator.stackConfig).toEqual({ mode: 'card', initialRouteName, initialRouteParams });
  expect(before.initialRouteName).toBe('old');
});

test("another component's request chooses nothing", () => {
  open('other', 'detail');
  expect(QZStackNavigator.stackConfig).toBe(before);
});

test('the log names the parameters and never holds their values', () => {
  const logged = open('mine', 'detail');
  expect(logged).toContain('secret_key');
  expect(logged).not.toContain('s3cret');
});
