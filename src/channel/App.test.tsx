import { fireEvent, screen } from '@testing-library/react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openChannel } from './testing/openChannel';

const log = jest.spyOn(DebugLog, 'log').mockImplementation();
beforeEach(() => jest.useFakeTimers());

const CHANNELS = [
  { id: 'a', title: '甲', source_type: 1, status: 1, mobile_enabled: true },
  { id: 'b', title: '乙', source_type: 1, status: '1', mobile_enabled: true },
  { id: 'off', title: '停用', source_type: 1, status: 2, mobile_enabled: true },
  { id: 'desktop', title: '电脑', source_type: 1, status: 1 },
];

test('the page stays blank while the host is asked, and a failure can be tried again', async () => {
  fakeServices({ '/v1/app/channels': [200, CHANNELS] });
  let answer: (config?: string) => void = () => {};
  const host = openChannel(
    'channelIndex',
    { title: '学习' },
    {
      QzInstances: {
        tov_kitestack: {
          getServiceConfig: (_question, ok, fail) => {
            answer = (config) => (config ? ok(config) : fail?.('{"message":"没有"}'));
          },
        },
      },
    },
  );
  await wait();
  expect(screen.queryByText(/./)).toBeNull();
  answer();
  await wait();
  expect(screen.getByText('学习')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('重试'));
  expect(screen.queryByText('重试')).toBeNull();
  answer('{"echannel_new_host":"https://service"}');
  await wait();
  expect(screen.getByText('乙')).toBeOnTheScreen();
  const events = jest.mocked(host.EventCenter.trigger).mock.calls.map(([name]) => name);
  expect(events).toEqual(['event_ele_reinit_card_data', 'event_ele_reinit_card_data', 'CHANNEL_LOAD']);
  expect(JSON.stringify(log.mock.calls)).not.toContain('k3y');
});
