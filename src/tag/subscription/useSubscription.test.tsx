import { createRef } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { slowServices } from '#/common/testing/slowServices';
import { wait } from '#/common/testing/wait';
import { fakeHost } from '#/host/testing/fakeHost';
import type { TagModalHandle } from '../TagModalProps';
import { ElTagSubscriptionModalV2 } from '../variants';

// Requests without an answer would keep the run waiting.
beforeEach(() => jest.useFakeTimers());

const TAG = {
  id: 'root',
  children: [
    {
      id: 'fields',
      title: '领域',
      filter_mode: 2,
      custom_type: 'course',
      children: [
        { id: 1, title: '安全' },
        { id: 2, title: '管理' },
      ],
    },
  ],
};

const SERVICE = 'https://subscriptions/v2/tag_subscribes';
const OF_CHANNEL = 'channel_id=c&channel_type=course';

/** Opens the filter over a service whose answers the test gives, in whatever order. */
async function open({ status = 'WiFi', ids = [1] } = {}) {
  const toast = jest.fn<void, [{ message: string }]>();
  const goPage = jest.fn();
  const channel_host = 'https://subscriptions';
  fakeHost({
    QzInstances: {
      tov_sys: { toast },
      tov_network: { getStatus: () => Promise.resolve(status) },
      tov_kitestack: { goPage, getServiceConfig: (_question, ok) => ok(JSON.stringify({ channel_host })) },
    },
  });
  const services = slowServices();

  const filter = createRef<TagModalHandle>();
  const page = { tag: TAG, channelItem: { id: 'c' }, appKey: 'key', subscribeSup: true };
  render(<ElTagSubscriptionModalV2 ref={filter} {...page} />);
  await act(async () => filter.current?.show(ids));
  return {
    ...services,
    goPage,
    toasts: () => toast.mock.calls.map(([{ message }]) => message),
    isOpen: () => screen.queryByText('安全') !== null,
  };
}

const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
const isSubscribed = () => screen.queryByRole('button', { name: '取消订阅' }) !== null;
const done = (subscribe_num = 1) => ({ subscribe_num, tags: [{ title: '安全' }] });

test('the button speaks of what is chosen now, whichever answer comes last', async () => {
  const { answer, requests, toasts } = await open();
  await press('管理');
  expect(requests()).toEqual([
    `GET ${SERVICE}/actions/exist?${OF_CHANNEL}&tag_ids=1`,
    `GET ${SERVICE}/actions/exist?${OF_CHANNEL}&tag_ids=1%2C2`,
  ]);
  await answer('1%2C2', { existed: false });
  await answer('exist', { existed: true });
  expect(isSubscribed()).toBe(false);
  await press('管理');
  expect(isSubscribed()).toBe(true);
  await press('管理');
  await answer('exist');
  expect(toasts()).toEqual([]);
  await answer('exist');
  expect(toasts()).toEqual(['获取订阅状态失败']);
});

test('two quick presses subscribe once, and an older answer does not undo it; a question comes before the end', async () => {
  const { answer, requests, toasts } = await open();
  await press('订阅');
  await press('订阅');
  expect(requests().slice(1)).toEqual([
    `POST ${SERVICE} {"channel_id":"c","channel_type":"course","tag_ids":[1]}`,
  ]);
  await answer('POST', done());
  await answer('exist', { existed: false });
  expect(isSubscribed()).toBe(true);

  await press('取消订阅');
  expect(screen.getByText('正在取消"安全"标签下的内容，取消后将不再收到更新提示。')).toBeOnTheScreen();
  expect(requests()).toEqual([]);
  await wait();
  await press('确定');
  expect(requests()).toEqual([`DELETE ${SERVICE}?${OF_CHANNEL}&tag_ids=1`]);
  await answer('DELETE', done());
  expect(isSubscribed()).toBe(false);
  expect(toasts()).toEqual(['订阅成功\n安全', '取消订阅成功\n安全']);
});

test('offline nothing is sent; where the answer was lost on its way, the service is asked what holds', async () => {
  const offline = await open({ status: 'Unknown' });
  await press('订阅');
  expect(offline.toasts()).toEqual(['请检查您的网络状况']);
  expect(offline.requests()).toHaveLength(1);
  screen.unmount();

  const { answer, toasts } = await open();
  await answer('exist', { existed: false });
  await press('订阅');
  await answer('POST');
  expect(toasts()).toEqual(['订阅失败']);
  await answer('exist', { existed: true });
  expect(isSubscribed()).toBe(true);
});

test('above twenty subscriptions a notice leads to the list of all, once the filter has gone', async () => {
  const { answer, goPage, toasts, isOpen } = await open();
  await press('订阅');
  await answer('POST', done(21));
  expect(toasts()).toEqual([]);
  goPage.mockImplementation(() => expect(isOpen()).toBe(false));
  await wait();
  await press('去“我的订阅”');
  expect(goPage.mock.calls).toEqual([[{ page: 'react://com.qz.tov.component.ele-subscription/index' }]]);
});
