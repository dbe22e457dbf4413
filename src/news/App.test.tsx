import { act, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import { openNews } from './testing/openNews';

/** How long each answer takes. In ms. */
const ANSWER_TIME = 500;

let user = '';

/** Services that tell each user something else. */
function openServices() {
  const items =
    (record: (who: string) => object) =>
    (_body: unknown, { headers }: RequestInit) => {
      const who = /id="(\w+)"/.exec(JSON.stringify(headers).replaceAll('\\', ''))?.[1] ?? 'nobody';
      // A list, and a set of one photo.
      const photos = { type: 2, images: [{ url: 'p', desc: `${who}的新闻` }] };
      const answer = { count: 1, items: [{ id: who, ...record(who) }], ...photos };
      return new Promise((resolve) => setTimeout(() => resolve(answer), ANSWER_TIME));
    };
  const nothing = [200, { items: [] }] as const;
  return fakeServices({
    'custom-news-page-tab': nothing,
    'classifications?': nothing,
    carousel: nothing,
    counters: nothing,
    'subscriptions/my': nothing,
    configs: [200, {}],
    'topics/': [200, {}],
    audits: items((who) => ({ message: `${who}的消息` })),
    subcats: items((who) => ({ name: `${who}的栏目`, parent_category_id: '0' })),
    'categories?': items((who) => ({ name: `${who}的栏目`, parent_category_id: '0' })),
    news: items((who) => ({ title: `${who}的新闻`, layout: 1, publish_time: 1 })),
  });
}

function openAs(first: string, page: string, params: Record<string, string>) {
  user = first;
  openServices();
  const { EventCenter } = openNews(page, params, {
    QzInstances: {
      tov_uc: {
        getCurrentUser: (ok) => ok(JSON.stringify({ user_id: user, org_id: `school of ${user}` })),
        getMACContent: (_request, ok) => ok(JSON.stringify({ returnMessage: `MAC id="${user}"` })),
      },
    },
  });
  return (next: string) => {
    user = next;
    act(() => EventCenter.trigger('uc_on_login_success', ''));
    return wait();
  };
}

const shown = () => screen.queryAllByText(/的(新闻|消息)$/).map(({ children }) => children.join());

beforeEach(() => jest.useFakeTimers());

test.each([
  ['newsHomePage', {}, '新闻'],
  ['newsHomePage', { source: '专刊' }, '新闻'],
  ['newsTopic', { topicId: 't' }, '新闻'],
  ['newsTagPage', { tagId: 't' }, '新闻'],
  ['honor', {}, '新闻'],
  ['newsDetail', { newsid: 'n' }, '新闻'],
  ['newsAuditPage', {}, '消息'],
])('%s %j shows each user what is theirs, and nothing of the one before', async (page, params, what) => {
  const logIn = openAs('anna', page, params);
  await wait(ANSWER_TIME / 2);
  await logIn('ben');
  await wait(ANSWER_TIME * 9);
  expect(shown()).toEqual([`ben的${what}`]);
  for (const next of ['carl', 'anna']) {
    await logIn(next);
    await wait(ANSWER_TIME / 2);
    expect(shown()).toEqual([]);
    await wait(ANSWER_TIME * 9);
    expect(shown()).toEqual([`${next}的${what}`]);
  }
});

test.each([
  ['a guest logs in', '0'],
  ['the session is renewed', 'anna'],
])('a reader keeps the news that he has opened when %s', async (_, first) => {
  const logIn = openAs(first, 'newsDetail', { newsid: 'n' });
  await wait(ANSWER_TIME * 9);
  await logIn('anna');
  expect(shown()).toEqual([`${first}的新闻`]);
  await wait(ANSWER_TIME * 9);
  expect(shown()).toEqual([`${first}的新闻`]);
});

test('a list that was refused loads once the session is renewed', async () => {
  const logIn = openAs('anna', 'newsTopic', { topicId: 't' });
  fakeServices({});
  await wait(ANSWER_TIME);
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
  openServices();
  await logIn('anna');
  await wait(ANSWER_TIME * 9);
  expect(shown()).toEqual(['anna的新闻']);
});

test('a news that was refused while the session was being renewed loads all the same', async () => {
  const slow = later();
  const logIn = openAs('anna', 'newsDetail', { newsid: 'n' });
  fakeServices({ news: [401, slow.promise] });
  await wait();
  await logIn('anna');
  openServices();
  slow.answer({});
  await wait(ANSWER_TIME * 9);
  expect(shown()).toEqual(['anna的新闻']);
});
