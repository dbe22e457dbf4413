import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openChannel } from './testing/openChannel';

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
])('a channel opened with %j is titled %s, also when its own services fail', async (params, title) => {
  fakeServices({ '/v1/app/channels?': [200, LIST] });
  openChannel('channel', params);
  await wait();
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByText('重试')).toBeOnTheScreen();
});

test('the page does not wait for the list of channels', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValue(new Promise(() => {}));
  fakeServices({ '/sections': [200, []] });
  openChannel('channel', { channel_id: 'a', title: '标签', tag_id: '3' });
  await wait();
  expect(screen.getByText('标签')).toBeOnTheScreen();
  expect(screen.getByText('没有数据')).toBeOnTheScreen();
  expect(screen.getByLabelText('返回')).toBeOnTheScreen();
});
