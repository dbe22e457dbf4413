import { Text } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { wait } from '#/common/testing/wait';
import { AppEventEmitter } from '#/common/utils/AppEventEmitter';
import { EventType } from './constants/EventType';
import { RouteName } from './constants/RouteName';
import { useEvent } from './events';
import type { NewsNavigator } from './navigator';
import { pageOf } from './routes';
import { openNews } from './testing/openNews';

jest.mock('./routes', () => ({ pageOf: jest.fn() }));

/** What each open page got, the newest last. */
let pages: { navigator: NewsNavigator; newsId?: string }[] = [];
const heard = jest.fn();

function Page(props: (typeof pages)[number]) {
  pages = [...pages.filter(({ navigator }) => navigator !== props.navigator), props];
  useEvent(EventType.LOGIN_STATE_CHANGE, (isLoggedIn) => heard(props.newsId, isLoggedIn));
  return <Text>{`page ${props.newsId}`}</Text>;
}

const newest = () => pages.at(-1)!.navigator;
const detail = (newsId: string) => ({
  routeName: RouteName.NewsDetail,
  text: `title ${newsId}`,
  passProps: { newsId },
});
const slide = () => wait(1000);
const back = () => fireEvent.press(screen.getAllByRole('button', { name: '返回' }).at(-1));

beforeEach(() => {
  jest.useFakeTimers();
  pages = [];
  heard.mockClear();
  AppEventEmitter.removeAllListeners();
  jest.mocked(pageOf).mockReturnValue(Page);
});

test('pages open above each other, take each other’s place and close; each tells when it is on top', async () => {
  const focus: unknown[] = [];
  AppEventEmitter.addListener(EventType.NAVIGATOR_ROUTE_ON_FOCUS, (key) => focus.push(key));
  const host = openNews('newsDetail', { newsid: '1' });
  await slide();
  expect(screen.getByText('新闻详情')).toBeOnTheScreen();
  const first = newest();

  act(() => first.push(detail('2')));
  await slide();
  const second = newest();
  act(() => second.changePage(detail('3')));
  expect(screen.queryByText('page 2')).toBeNull();
  expect(screen.getByText('title 3')).toBeOnTheScreen();
  const { key } = newest().navigationState;
  expect(second.navigationState.key).toBe(key);

  back();
  await slide();
  expect(screen.queryByText('page 3')).toBeNull();
  expect(focus).toEqual([key, key, first.navigationState.key]);

  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).not.toHaveBeenCalled();
  back();
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalled();
});

test('a page makes its own header, and its way back', async () => {
  const overRideGoBack = jest.fn();
  const describe = (...parts: unknown[]) => <Text>{parts.map((part) => JSON.stringify(part)).join()}</Text>;
  const statics = {
    renderTitle: (passProps: object, _navigator: NewsNavigator, title?: string) =>
      describe('title', passProps, title),
    renderSegmented: (passProps: object) => describe('middle', passProps),
    renderHeaderRight: (_passProps: object, _navigator: NewsNavigator, context?: string) =>
      describe('right', context),
    overRideGoBack,
  };
  jest.mocked(pageOf).mockReturnValue(Object.assign((props: (typeof pages)[number]) => Page(props), statics));
  openNews('newsAuditPage');
  await slide();
  for (const text of ['"title",{},', '"middle",{}', '"right",'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  back();
  expect(overRideGoBack).toHaveBeenCalled();

  const overRideTitle = '安全';
  const passProps = { parent_category_id: '7', index: 0, bizContextId: 'c' };
  act(() => newest().push({ routeName: RouteName.OldNewsList, overRideTitle, passProps }));
  await slide();
  expect(screen.getByText(`"title",${JSON.stringify(passProps)},"安全"`)).toBeOnTheScreen();
  expect(screen.getByText('"right","c"')).toBeOnTheScreen();
});

test('a page can do without a header; log-ins reach every page that is open', async () => {
  jest
    .mocked(pageOf)
    .mockReturnValue(
      Object.assign((props: (typeof pages)[number]) => Page(props), { headerVisible: () => false }),
    );
  const { EventCenter } = openNews('newsDetail', { newsid: '1' });
  await slide();
  expect(screen.queryByText('新闻详情')).toBeNull();
  act(() => newest().push(detail('2')));
  await slide();
  EventCenter.trigger('uc_on_login_success', '');
  await wait();
  EventCenter.trigger('uc_on_logout_success', '');
  expect(heard.mock.calls).toEqual([
    ['1', true],
    ['2', true],
    ['1', false],
    ['2', false],
  ]);
});
