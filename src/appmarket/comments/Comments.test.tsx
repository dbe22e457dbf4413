import { fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openMarket } from '../testing/openMarket';

const comment = (content: string) => ({
  user_name: '陈立',
  data: [
    { biz_mode_kind: 4, content },
    { biz_mode_kind: 1, val: 3 },
  ],
});
const page = (total_count: number, ...contents: string[]) =>
  [200, { items: contents.map(comment), total_count }] as const;

const ABOUT = {
  '/v3/projects': [200, { market_vo: { id: 7 } }],
  '/v2/resources/a': [200, { rank: { total_score: 4.5, total_score_count: 3 } }],
  '/userdata': [200, { comment: false }],
} as const;

const open = () => openMarket('COMMENT', { tenantId: 't1', id: 'a' });

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait(500);
};

const list = () => screen.UNSAFE_getByType(FlatList);
const shown = () => screen.getAllByText(/^[一二三新]$/).map(({ props }) => props.children);

/** The list shows its end, and has drawn all its rows. */
async function reachEnd() {
  fireEvent(list(), 'layout', { nativeEvent: { layout: { height: 100 } } });
  fireEvent(list(), 'contentSizeChange', 320, 100);
  await wait(2000);
}

beforeEach(() => jest.useFakeTimers());

test('pages follow each other to the last one; one that fails comes after a tap', async () => {
  const requests = fakeServices({ ...ABOUT, 'page_num=1&': page(3, '一') });
  await open();
  expect(screen.getByText('3人评论')).toBeOnTheScreen();
  await reachEnd();
  expect(requests().at(-1)?.address).toBe(
    'https://appraise/v1/contents?biz_id=t1&object_id=a&has_pic=0&quality=0&page_num=2&page_size=10',
  );
  expect(shown()).toEqual(['一']);

  fakeServices({ 'page_num=2&': page(3, '二'), 'page_num=3&': page(3, '三') });
  await press('网络出错，点击重试');
  await reachEnd();
  expect(shown()).toEqual(['一', '二', '三']);
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
});

test('who has commented cannot do so again, and sees the comment above the others', async () => {
  fakeServices({ ...ABOUT, 'page_num=1&': page(1, '一') });
  const { host } = await open();
  await press('写评论');

  const field = screen.getByPlaceholderText('在此写下您对本应用的评价');
  fireEvent.changeText(field, '  ');
  await press('发送');
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenLastCalledWith({ message: '请输入评论' });
  fireEvent.changeText(field, ' 新 ');
  fireEvent.press(screen.getByRole('button', { name: '4' }));
  await press('发送');
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenLastCalledWith({ message: '评论失败' });

  const requests = fakeServices({ ...ABOUT, '/comments': [200, null], 'page_num=1&': page(2, '新', '一') });
  fireEvent.press(screen.getByText('发送'));
  await press('发送');
  const [sent, ...others] = requests().filter(({ method }) => method === 'POST');
  expect(sent).toMatchObject({
    address: 'https://gateway/v5.0/gateway/web/resource/commodities/a/comments',
    headers: { 'tenant-id': 't1' },
    body: '{"score":4,"content":" 新 "}',
  });
  expect(others).toEqual([]);
  // The form slides away.
  await wait(500);
  expect(shown()).toEqual(['新', '一']);
  expect(screen.getByRole('button', { name: '我已评论' })).toBeDisabled();
});

test('leaving an unsent comment needs a confirmation; where nobody tells who may write, a tap asks again', async () => {
  const { '/userdata': user, ...services } = ABOUT;
  fakeServices({ ...services, 'page_num=1&': page(0) });
  await open();
  expect(screen.getByText('暂无评论')).toBeOnTheScreen();
  fakeServices({ '/userdata': user });
  await press('网络出错，点击重试');
  await press('写评论');
  fireEvent.press(screen.getAllByText('取消')[0]);
  await wait(500);
  await press('确定');
  expect(screen.getByText('写评论')).toBeOnTheScreen();
});
