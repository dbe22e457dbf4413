import { expect, test } from '@playwright/test';
import { MODAL, type Box } from './layOut';
import { textOf, type NativeViews } from './NativeViews';
import { openPage } from './startPage';

/** Opens a page in a window of that name, presses texts in turn, and gives what it shows then. */
const open = async (on: string, address: string, ...presses: string[]) =>
  (await openPage({ on, address }, presses)).views;

const boxOf = (views: NativeViews, text: string): Box | undefined =>
  views.boxes.flatMap(withInner).findLast(({ view }) => textOf(view) === text);

/** How far down a text stands. */
function topOf(views: NativeViews, text: string): number | undefined {
  const box = boxOf(views, text);
  let top: number | undefined;
  if (box) views.places.measureInWindow(box.view, (_x, y) => (top = y));
  return top;
}

const withInner = (box: Box): Box[] => [box, ...box.children.flatMap(withInner)];

for (const window of ['android-320', 'android-393', 'android-411', 'ios-390']) {
  test(`${window}: the panel of all tabs stands below the header, with three tabs in a row`, async () => {
    const views = await open(window, 'cmp://gallery/index', '5 个标签页', '全部栏目');
    expect(topOf(views, '切换栏目')).toBeGreaterThan(window === 'ios-390' ? 88 : 44);
    expect(topOf(views, '产品与设计3')).toBe(topOf(views, '推荐1'));
    expect(topOf(views, 'AI4')).toBeGreaterThan(Number(topOf(views, '推荐1')));
  });
}

for (const [page, first] of [
  ['channelIndex', '课程中心'],
  ['channel?channel_id=course&toolbar=false', '综合排序'],
  ['resources?library_id=books&toolbar=false', '综合排序'],
] as const) {
  test(`ios: ${page} begins below the status bar`, async () => {
    const views = await open('ios-390', `cmp://com.qz.tov.component.ele-channel/${page}`);
    expect(topOf(views, first)).toBeGreaterThan(44);
  });
}

test('the second half of a double tap chooses nothing in the menu that the first has opened', async () => {
  const views = await open('ios-390', 'cmp://com.qz.tov.component.ele-channel/channel?channel_id=course');
  const at = await views.press('综合排序');
  await expect.poll(() => views.texts, { intervals: [20] }).toContain('最热');
  await views.press('最热', at);
  expect(views.texts).toContain('综合排序');
  await views.press('最热');
  await expect.poll(() => views.texts).not.toContain('综合排序');
});

test('two filters pressed in one go open one window, whichever way the phone is held', async () => {
  const views = await open('ios-390', 'cmp://com.qz.tov.component.ele-channel/channel?channel_id=course');
  // As a busy page gets them.
  for (const filter of ['综合排序', '价格']) await views.press(filter, undefined, 0);
  await expect.poll(() => views.texts).toContain('最热');
  const windows = views.boxes.flatMap(withInner).filter(({ view }) => view.name === MODAL);
  expect(windows.map(({ view }) => view.props.supportedOrientations)).toEqual([
    ['portrait', 'portrait-upside-down', 'landscape'],
  ]);
});

test('who listens reads on at the title of a new screen, and after it at what has opened it', async () => {
  const views = await open('ios-390', 'cmp://com.qz.tov.component.app-market-biz/rank', '通讯录');
  expect(views.readsFrom).toBe('应用详情');
  await views.press('返回');
  await expect.poll(() => views.readsFrom).toBe('通讯录');
});

test('who listens reads on in a panel that opens over a drawer', async () => {
  const address = 'cmp://com.qz.tov.component.ele-channel/channel?channel_id=course&uiType=vodUi';
  const views = await open('ios-390', address, '标签筛选', '管理');
  expect(views.readsFrom).toBe('管理');
});

test('the tip on where tags are chosen stands on its bubble', async () => {
  const views = await open('android-393', 'cmp://gallery/index', '标签筛选');
  const { width, height, children = [] } = boxOf(views, '点击此处更改年级，课程推荐更精准哟~')?.parent ?? {};
  expect(children[0]).toMatchObject({ x: 0, y: 0, width, height });
});

test('a keyboard presses only buttons of the screen on top', async () => {
  const address = 'cmp://com.qz.tov.component.app-market-biz/rank';
  const page = await openPage({ on: 'android-393', address }, ['通讯录']);
  page.views.clickAll('下载');
  await page.settled();
  const downloads = page.phone.snapshot().log.filter(({ text }) => text.includes('DOWNLOAD_APP'));
  expect(downloads).toHaveLength(1);
});
