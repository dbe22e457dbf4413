import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { ScreenBuilder } from '#/common/route/createScreen';
import { fakeHost } from '#/host/testing/fakeHost';
import { createConfigStore } from '../store/configureStore';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { PreviewPage } from './PreviewPage';

beforeEach(() => jest.useFakeTimers());

const CONFIG = JSON.stringify({ preview_host: 'https://previews' });

/** Items of a list of 12, the first two on one day, all others on the next. */
const page = (...titles: string[]) => ({
  total: 12,
  items: titles.map((title, index) => ({
    title,
    start_time: `2030-05-0${index < 2 ? 1 : 2}T08:30`,
    extra: { teachers: ['', 'A', 'B', ''], mobile_url: `cmp://${title}` },
  })),
});
const address = (page: number) => `/v1/rules/r/resources?page_size=15&page_no=${page}`;

async function open(services: Parameters<typeof fakeServices>[0]) {
  const requests = fakeServices(services);
  const host = fakeHost({
    PageUri: { _jol_page_param: { ruleId: 'r', app_key: 'k' } },
    QzInstances: { tov_kitestack: { getServiceConfig: (_question, ok) => ok(CONFIG) } },
  });
  const Screen = ScreenBuilder(PreviewPage, 'preview').store(createConfigStore()).create();
  const navigation = { state: { key: 'preview' }, setParams() {}, push() {}, goBack() {} };
  render(<Screen navigation={navigation} />);
  await wait();
  return { host, requests };
}

test('coming courses stand under their days, page after page, and open by tap', async () => {
  // The service gives fewer than the page asks for.
  const first = Array.from({ length: 10 }, (_, index) => `c${index}`);
  const { host } = await open({ [address(0)]: [200, page(...first)], [address(1)]: [200, page('d0', 'd1')] });
  expect(screen.getByText('内容预告')).toBeOnTheScreen();
  expect(screen.getAllByText(/^2030/).map(({ props }) => props.children)).toEqual([
    '2030-05-01 星期三',
    '2030-05-02 星期四',
  ]);
  expect(screen.getAllByText('08:30 / B')).toHaveLength(10);
  expect(screen.queryByText('没有更多预告内容啦！')).toBeNull();

  const list = screen.UNSAFE_getByType(FlatList);
  fireEvent(list, 'refresh');
  fireEvent(list, 'layout', { nativeEvent: { layout: { height: 500 } } });
  await wait(1000);
  expect(screen.getAllByText('2030-05-01 星期三')).toHaveLength(2);
  expect(screen.getByText('没有更多预告内容啦！')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('d1'));
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({ page: 'cmp://d1' });
});

test('a failure can be tried again, also by a log-in, and no answer at all is an empty list', async () => {
  const { host } = await open({});
  fakeServices({ [address(0)]: [200, page('c')] });
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  expect(screen.getByText('c')).toBeOnTheScreen();

  fakeServices({});
  act(() => host.EventCenter.trigger('uc_on_logout_success', ''));
  await wait();
  fakeServices({ [address(0)]: [200, null] });
  fireEvent.press(screen.getByText('重试'));
  await wait();
  expect(screen.getByText('没有数据')).toBeOnTheScreen();
});
