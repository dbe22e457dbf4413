import type { Locator } from '@playwright/test';
import { expect, test, type PhonePage } from './phone';

const CHANNEL = 'cmp://com.qz.tov.component.ele-channel/channel?channel_id=';
const RANKING = 'cmp://com.qz.tov.component.app-market-biz/rank';

/** How far apart the halves of a double tap begin (ms): each one takes the next. */
const PAUSES = [80, 140, 200, 250];
const TOUCH = 40;
let taps = 0;

/**
 * Taps twice on one place, in the middle or so many points from the start. The browser is told when, so that a busy
 * machine makes no two taps of it.
 */
async function tapTwice({ page }: PhonePage, target: Locator, from?: number) {
  await target.click({ trial: true });
  const box = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const place = { x: box.x + (from ?? box.width / 2), y: box.y + box.height / 2 };
  const browser = await page.context().newCDPSession(page);
  const start = Date.now();
  const send = (type: 'mousePressed' | 'mouseReleased', time: number) =>
    browser.send('Input.dispatchMouseEvent', {
      ...place,
      type,
      button: 'left',
      clickCount: 1,
      timestamp: (start + time) / 1000,
    });
  for (const time of [0, PAUSES[taps++ % PAUSES.length] ?? 0]) {
    await send('mousePressed', time);
    await send('mouseReleased', time + TOUCH);
    // Until all has come that the tap can bring.
    await page.waitForTimeout(300);
  }
}

const button = ({ top }: PhonePage, name: string) => top.getByRole('button', { name, exact: true }).last();

for (const [look, rest] of Object.entries({ classic: 'course', V: 'course&uiType=vodUi' })) {
  test(`two taps on a filter open it, and one on what it shows counts at once (${look})`, async ({
    phone,
    page,
  }) => {
    const { top } = phone;
    await phone.open(CHANNEL + rest);
    const [menu, sort] = [top.getByRole('menu'), top.getByRole('button', { name: /^综合排序/ }).last()];
    await tapTwice(phone, sort);
    await expect(menu).toBeVisible();
    await expect(sort).toBeVisible();
    await tapTwice(phone, top.getByRole('menuitem', { name: '最新' }));
    await expect(menu).toBeHidden();
    await expect(top.getByRole('button', { name: /^最新/ }).last()).toBeVisible();

    const tags = top.getByText('筛选', { exact: true }).last();
    await tapTwice(phone, tags);
    await expect(button(phone, '重置')).toBeVisible();
    await tapTwice(phone, button(phone, '完成'));
    await expect(button(phone, '重置')).toBeHidden();
    await expect(page.locator('.page')).toHaveCount(1);

    await tags.click();
    await button(phone, '完成').click();
    await top
      .getByText(/^\d+\. /)
      .first()
      .click();
    await expect(page.locator('.page')).toHaveCount(2);
  });
}

test('a panel over a panel takes back no choice on its way out', async ({ phone }) => {
  const { top } = phone;
  await phone.open(`${CHANNEL}course&uiType=vodUi`);
  await top.getByText('筛选', { exact: true }).last().click();
  await button(phone, '新员工').click();
  // Twice where the panel has a tag, which is not to be chosen unseen.
  await tapTwice(phone, button(phone, '管理'));
  const back = top.getByText('返回', { exact: true });
  await expect(back).toBeVisible();
  // Where the drawer takes all choices back.
  await tapTwice(phone, back, 5);
  await expect(back).toBeHidden();
  await expect(button(phone, '重置')).toBeVisible();
  // One tag is chosen, and no reset is told.
  await expect(phone.log.getByText(/CHANNEL_CHANGETAG_CLICK|CHANNEL_APP002001001003/)).toHaveCount(1);
});

test('a level of tags is chosen from once it is seen, and a refusal is read before it goes', async ({
  phone,
}) => {
  const { top } = phone;
  await phone.openShow('标签筛选');
  await expect(top.getByText(/^点击此处更改年级/)).toBeVisible();
  await phone.back();
  await tapTwice(phone, top.getByRole('button', { name: '领域' }));
  await tapTwice(phone, top.getByRole('menuitem', { name: '年级' }));
  await expect(top.getByRole('menuitem', { name: '一年级' })).toBeVisible();
  await phone.back();
  await phone.back();

  await phone.top.getByText('忙时入口', { exact: true }).click();
  await tapTwice(phone, top.getByText('太多人在用'));
  await tapTwice(phone, top.getByText('我知道了'));
  await expect(top.getByText('我知道了')).toBeHidden();
});

test('a screen that comes or goes takes the focus along, and nothing of the tap that moved it', async ({
  phone,
  page,
  complaints,
}) => {
  const { top } = phone;
  await phone.choose('服务', 'error');
  await phone.open(RANKING);
  await expect(top.getByText('重试')).toBeVisible();
  await phone.choose('服务', 'none');
  await tapTwice(phone, top.getByText('重试'));
  const [app, back] = [top.getByText('通讯录', { exact: true }).first(), top.getByLabel('返回').last()];
  await expect(app).toBeVisible();
  for (const from of [5, 180]) {
    await tapTwice(phone, app, from);
    await expect(top.getByText('应用介绍')).toBeVisible();
    await expect(top.getByRole('heading', { name: '应用详情' })).toBeFocused();
    await expect(phone.log).not.toContainText(/APP_MARKET_EVENT|collection/);
    await tapTwice(phone, back);
    await expect(top.getByRole('button', { name: /通讯录/ })).toBeFocused();
  }
  await expect(page.locator('.page')).toHaveCount(1);
  // The browser itself reports the request that was answered by an error.
  expect(complaints.splice(0).filter((text) => !text.includes('500'))).toEqual([]);
});

test('a header, a list or a tab takes nothing of the tap that has put it there', async ({ phone, page }) => {
  const { top } = phone;
  await phone.open('cmp://com.qz.tov.component.groupstick-plugin/index?convid=1');
  await top.getByText('周五下午三点').click({ delay: 800 });
  const leave = top.getByText('取消', { exact: true });
  await tapTwice(phone, leave);
  await expect(leave).toBeHidden();
  await expect(page.locator('.page')).toHaveCount(1);
  await phone.back();

  await phone.openShow('200 个标签页');
  await tapTwice(phone, top.getByRole('button', { name: 'AI4按钮' }), 50);
  await expect(top.getByText(/换了 1 次页：推荐1 → AI4/)).toBeVisible();
  await tapTwice(phone, button(phone, '全部栏目'));
  await tapTwice(phone, button(phone, '安全生产6'));
  await expect(top.getByText(/按了 0 行，换了 2 次页：AI4 → 安全生产6/)).toBeVisible();
  await phone.back();

  await top.getByText('页头', { exact: true }).click();
  await tapTwice(phone, button(phone, '更多'));
  await expect(top.getByRole('menuitem', { name: '举报' })).toBeVisible();
  await phone.back();
  await phone.back();

  await top.getByText('弹窗', { exact: true }).click();
  await tapTwice(phone, button(phone, 'Dialog'));
  await expect(top.getByText(/^任何内容都可以放在这里/)).toBeVisible();
});

test('a thumb and a star turn once for a double tap', async ({ phone }) => {
  await phone.open('cmp://com.qz.tov.component.rnnews/newsDetail?newsid=7001-33');
  for (const name of ['点赞', '收藏']) {
    await tapTwice(phone, button(phone, name));
    await tapTwice(phone, button(phone, `取消${name}`));
    await expect(button(phone, name)).toBeVisible();
  }
});

test('a section goes from a news home for a double tap, and its neighbours stay', async ({ phone }) => {
  await phone.open('cmp://com.qz.tov.component.rnnews/newsHomePage');
  await button(phone, '集团').click();
  await phone.top.getByRole('menuitem', { name: '订阅', exact: true }).click();
  await button(phone, '栏目管理').click();
  await tapTwice(phone, button(phone, '编辑'));
  const signs = phone.top.getByRole('button', { name: /^移除/ });
  await expect(signs.nth(PAUSES.length)).toBeVisible();
  const count = await signs.count();
  for (const gone of PAUSES.keys()) {
    await tapTwice(phone, signs.first());
    await expect(signs).toHaveCount(count - gone - 1);
  }
});

test('honours: the end of deleting begins no new one, and photos go one by one', async ({ phone }) => {
  await phone.open('cmp://com.qz.tov.component.rnnews/honor');
  await tapTwice(phone, button(phone, '删除荣誉'));
  await tapTwice(phone, button(phone, '完成'));
  await button(phone, '发布荣誉').click();
  await button(phone, '添加照片').click();
  const signs = phone.top.getByRole('button', { name: '移除照片' });
  await expect(signs).toHaveCount(2);
  await tapTwice(phone, signs.first());
  await expect(signs).toHaveCount(1);
});
