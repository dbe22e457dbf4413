import { screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openNews } from '../testing/openNews';
import { newsPage, numbers, reachEnd, shown } from '../testing/screenList';

beforeEach(() => jest.useFakeTimers());

async function open(params: Record<string, string>) {
  const requests = fakeServices({
    'topics/t1': [200, { name: '安全生产月', cover_img: 'c', summary: '人人有责' }],
    'maxts=': [200, newsPage(1, 20)],
    'mints=': [200, newsPage(21, 2)],
    counters: [200, { items: [] }],
  });
  openNews('newsTopic', params);
  await wait();
  return () =>
    requests().flatMap(({ address }) => (address.startsWith('https://news/') ? [address.slice(13)] : []));
}

test('a topic shows above its news, in the scope of the organisation', async () => {
  const asked = await open({ topicId: 't1,t2' });
  expect(screen.getByText('安全生产月')).toBeOnTheScreen();
  expect(screen.getByText('人人有责')).toBeOnTheScreen();
  await reachEnd(20);
  expect(shown()).toBe(numbers(1, 22));
  const rest = '&size=20&type=H5News%2CImageTextNews%2CImageNews&topic=t1&scope_id=o1%2C0';
  expect(asked()).toEqual([`news?maxts=0${rest}`, 'topics/t1?scope_id=o1%2C0', `news?mints=980${rest}`]);
});

test('without a topic there is nothing to ask for', async () => {
  const asked = await open({});
  expect(screen.getByText('暂无新闻')).toBeOnTheScreen();
  expect(asked()).toEqual([]);
});
