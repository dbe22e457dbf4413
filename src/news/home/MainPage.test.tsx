import { ScrollView } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import { answer, categories, config, openHome, press } from '../testing/openHome';

beforeEach(() => jest.useFakeTimers());

test('an organisation with several homes leads from one to another; the header goes with the home that shows', async () => {
  const homes = [
    { title: '集团', scope_id: 's1', scope_type: '1', bizContextId: 'c1' },
    { title: '工会', scope_id: 's2', scope_type: '1', bizContextId: 'c2' },
  ];
  const { host, requests } = await openHome(
    { 'custom-news-page-tab': answer(homes), subcats: answer(categories('0', 'a', 'b')) },
    { searchAccess: 'true' },
  );
  const { goPage } = host.QzInstances.tov_kitestack!;
  await press('搜索新闻');
  expect(goPage).toHaveBeenLastCalledWith({
    page: 'cmp://com.qz.tov.component.rnnews/searchView?bizContextId=c1',
  });
  expect(screen.getByLabelText('审核消息,3条未读')).toBeOnTheScreen();

  await press('集团');
  fireEvent.press(screen.getByRole('menuitem', { name: '工会' }));
  await wait(1000);
  await press('搜索新闻');
  expect(goPage).toHaveBeenLastCalledWith({
    page: 'cmp://com.qz.tov.component.rnnews/searchView?bizContextId=c2',
  });
  const last = (part: string) => requests().findLast(({ address }) => address.includes(part));
  expect(last('subcats')).toMatchObject({
    address: expect.stringContaining('scope_id=s2'),
    headers: { _jol_biz_context: 'c2' },
  });
  expect(last('audits')?.headers).toMatchObject({ _jol_biz_context: 'c2' });
});

test('audit messages are counted anew for whoever logs in', async () => {
  let count = 3;
  const { host } = await openHome({ audits: () => ({ count }) });
  expect(screen.getByLabelText('审核消息,3条未读')).toBeOnTheScreen();
  count = 5;
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(screen.getByLabelText('审核消息,5条未读')).toBeOnTheScreen();
});

test('whoever logs in sees the homes of their own organisation, from the first one on', async () => {
  const homesOf = (...titles: string[]) => titles.map((title) => ({ title, scope_id: title }));
  let items = homesOf('集团', '工会');
  const { host } = await openHome({ 'custom-news-page-tab': () => ({ items }) });
  await press('集团');
  fireEvent.press(screen.getByRole('menuitem', { name: '工会' }));
  await wait(1000);
  items = homesOf('学校', '食堂');
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(screen.getByRole('button', { name: '学校' })).toBeOnTheScreen();
});

test.each([
  ['though nobody knows of others', undefined],
  ['also when others can be had then', [{ title: '集团', scope_id: 's1' }]],
])('whoever reads the home of every user goes on when the session is renewed, %s', async (_, homes) => {
  let canTell = false;
  const { host } = await openHome({
    'custom-news-page-tab': () => (canTell && homes ? { items: homes } : undefined),
    subcats: answer(categories('0', 'a', 'b', 'c', 'd')),
  });
  host.QzInstances.tov_uc!.getCurrentUser = (ok) => ok(JSON.stringify({ user_id: 'u1' }));
  await press('展开栏目');
  await press('d');
  canTell = true;
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(screen.getByRole('button', { name: /^已选中d/ })).toBeOnTheScreen();
});

test('homes that were refused come with a session that is renewed before any news shows', async () => {
  let canTell = false;
  const { host } = await openHome({
    'custom-news-page-tab': () => (canTell ? { items: [{ title: '集团' }, { title: '工会' }] } : undefined),
    subcats: () => later().promise,
  });
  host.QzInstances.tov_uc!.getCurrentUser = (ok) => ok(JSON.stringify({ user_id: 'u1' }));
  canTell = true;
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(screen.getByText('集团')).toBeOnTheScreen();
});

test('a home that has failed with all else loads once when the session is renewed', async () => {
  const { host, requests } = await openHome({ 'custom-news-page-tab': [500, null], subcats: [500, null] });
  host.QzInstances.tov_uc!.getCurrentUser = (ok) => ok(JSON.stringify({ user_id: 'u1' }));
  const asked = () => requests().filter(({ address }) => address.includes('custom-news-page-tab')).length;
  const before = asked();
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(asked()).toBe(before + 1);
});

test('homes that were asked for before a log-in do not take the place of those after it', async () => {
  const homesOf = (...titles: string[]) => ({ items: titles.map((title) => ({ title, scope_id: title })) });
  const slow = later();
  let homes: unknown = slow.promise;
  const { host } = await openHome({ 'custom-news-page-tab': () => homes });
  homes = homesOf('学校', '食堂');
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  slow.answer(homesOf('集团', '工会'));
  await wait(1000);
  expect(screen.getByRole('button', { name: '学校' })).toBeOnTheScreen();
});

test('a tab that shows already opens its menu, which leads to the page of a section below', async () => {
  const { lists, clicks } = await openHome({
    subcats: answer([
      ...categories('0', '总部', '分部'),
      ...categories('总部', '财务', '行政'),
      { id: '存档', name: '存档', parent_category_id: '总部', isNeedToRemoveWhenExpand: true },
    ]),
  });
  await press(/^总部/);
  expect(screen.queryByRole('button', { name: '财务' })).toBeNull();
  await press(/总部/);
  expect(screen.queryByRole('button', { name: '存档' })).toBeNull();
  await press('财务');
  expect(screen.getByRole('header', { name: '财务' })).toBeOnTheScreen();
  expect(lists()).toEqual(['0', '总部', '财务'].map(encodeURIComponent));
  expect(clicks()).toEqual([{ newsType: '总部' }, { newsType: '总部', newsSiftItem: '财务' }]);
});

test('the page of a section closes with the user whose home has it', async () => {
  const { host } = await openHome({
    subcats: answer([...categories('0', 'a', 'b'), ...categories('a', 'a1')]),
  });
  await press(/^a/);
  await press(/a/);
  await press('a1');
  act(() => host.EventCenter.trigger('uc_on_logout_success', ''));
  await wait(1000);
  expect(screen.queryByRole('header', { name: 'a1' })).toBeNull();
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).not.toHaveBeenCalled();
});

test('who has left a page hears nothing of news that could not be had', async () => {
  const { host } = await openHome({
    subcats: answer([...categories('0', 'a', 'b'), ...categories('a', 'a1')]),
    'a1/subnews': [200, new Promise((resolve) => setTimeout(resolve, 9000))],
    subnews: answer([]),
  });
  await press(/^a/);
  await press(/a/);
  await press('a1');
  await press('返回');
  await wait(9000);
  expect(host.QzInstances.tov_sys?.toast).not.toHaveBeenCalled();
});

test('the menu of a classification leads its tab to another category, whose news it asks for each time', async () => {
  const { lists } = await openHome({
    classifications: answer([
      { id: 'x', title: '培训', categories: categories('0', 'a', 'b') },
      { id: 'y', title: '竞赛' },
    ]),
  });
  for (const name of ['b', 'b', '全部']) {
    await press(/培训/);
    await press(name);
  }
  const all = encodeURIComponent('a,b,');
  expect(lists()).toEqual([all, 'b', 'b', all]);
});

test('sections show by their covers, and one that is picked becomes the title', async () => {
  await openHome({ subcats: answer(categories('0', '要闻', '制度')), configs: config({ style: 'IMAGE' }) });
  expect(screen.getByRole('header', { name: '要闻' })).toBeOnTheScreen();
  await press('展开栏目');
  await press('栏目制度');
  expect(screen.getByRole('header', { name: '制度' })).toBeOnTheScreen();
  expect(screen.queryByLabelText('栏目制度')).toBeNull();
});

test('many sections unfold over their bar', async () => {
  const { lists, clicks } = await openHome({ subcats: answer(categories('0', 'a', 'b', 'c', 'd')) });
  await press('展开栏目');
  await press('d');
  expect(screen.getByRole('button', { name: '已选中d，5个标签中的第5个' })).toBeOnTheScreen();
  expect(screen.queryByText('切换栏目')).toBeNull();
  expect([lists(), clicks()]).toEqual([['0', 'd'], []]);
});

test('the configuration names the home and hides how often news were read, on the pages below it, too', async () => {
  const news = { id: '1', title: '要闻', layout: 0 };
  const services = {
    subcats: answer([...categories('0', '总部', '分部'), ...categories('总部', '财务')]),
    subnews: answer([news]),
    carousel: answer([{ id: '2', title: '图片', carousel: 'p', topic_flag: 1, topics: ['5'] }]),
    'topics/5': [200, {}],
    'news?': answer([{ ...news, title: '专题新闻' }]),
  } as const;
  await openHome(services, { title: '校园新闻', hideInteraction: true });
  expect(screen.getByRole('header', { name: '校园新闻' })).toBeOnTheScreen();
  const hides = (title: string) => {
    expect(screen.getAllByText(title).length).toBeGreaterThan(0);
    expect(screen.queryByLabelText(/次阅读/)).toBeNull();
  };
  hides('要闻');
  await press(/^总部/);
  await press(/总部/);
  await press('财务');
  hides('要闻');
  await press(/图片/);
  hides('专题新闻');
});

test.each([
  ['a section', { defaultSectionId: 'constructor' }],
  ['a page of sections', { source: 'constructor' }],
  ['a class', { gid: 'constructor', grade: '2' }],
])('%s may have an id that all records know', async (_what, params) => {
  const sections = answer(categories('0', 'constructor', 'b'));
  const news = answer([{ id: 'constructor', title: '要闻', layout: 1 }]);
  await openHome({ subcats: sections, 'categories?': sections, subnews: news, 'news?': news }, {}, params);
  expect(screen.getByText('要闻')).toBeOnTheScreen();
});

test('a home that cannot be had says so, and can be pulled anew', async () => {
  const { host } = await openHome({ 'custom-news-page-tab': [500, null], classifications: [500, null] });
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '获取新闻版块失败' });

  fakeServices({
    'custom-news-page-tab': answer([{ title: '集团' }, { title: '工会' }]),
    classifications: answer([{ id: 'x', title: '培训' }]),
    carousel: answer([]),
    'news?': answer([]),
  });
  act(() => void screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.onRefresh());
  await wait(1000);
  for (const text of ['集团', '培训']) expect(screen.getByText(text)).toBeOnTheScreen();
});
