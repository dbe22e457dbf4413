import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { ChannelPage } from './pages/ChannelPage';
import { fakeServices } from '#/common/testing/fakeServices';
import { openChannel } from './testing/openChannel';
import { wait } from './testing/wait';

jest.spyOn(DebugLog, 'log').mockImplementation();
jest.mock('./pages/ChannelPage', () => ({ ChannelPage: jest.fn() }));
jest.mocked(ChannelPage).mockImplementation(({ title }) => <Text>{`page ${title}`}</Text>);

const LIST = [
  { id: 'a', title: '甲', status: 2, mobile_enabled: true },
  { id: 7, title: '七', status: 1, mobile_enabled: true },
];

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});

test.each([
  [{ channel_id: 'a' }, '甲'],
  [{ channel_id: 'a', title: '给定' }, '给定'],
  [{ channel_id: 'a', title: '标签', tag_id: '3' }, '甲'],
  [{ channel_id: '7', title: '标签', tag_id: '3' }, '标签'],
])('a channel opened with %j is titled %s', async (params, title) => {
  fakeServices({ '/v1/app/channels': [200, LIST] });
  openChannel('channel', params);
  await wait();
  expect(screen.getByText(`page ${title}`)).toBeOnTheScreen();
});

test('until the channel is known the user can leave, and try again', async () => {
  fakeServices({});
  const host = openChannel('channel', { channel_id: 'a', title: '频道' });
  await wait();
  fireEvent.press(screen.getByLabelText('返回'));
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalled();
  fakeServices({ '/v1/app/channels': [200, []] });
  fireEvent.press(screen.getByText('重试'));
  await wait();
  expect(screen.getByText('page 频道')).toBeOnTheScreen();
});
