import { atRest, expect, test, type PhonePage } from './phone';

const tab = (phone: PhonePage, name: string) =>
  phone.top.getByRole('button', { name: new RegExp(`^(已选中)?${name}按钮$`) });

test('channels open as tabs, by tap and by swipe, each with a page built when it is first seen', async ({
  phone,
  page,
}) => {
  await phone.tapHome('学习频道');
  await expect(phone.top.getByText('快捷入口')).toBeVisible();
  const market = phone.top.getByText('课件', { exact: true }).first();
  await expect(market).toHaveCount(0);
  await tab(phone, '资源商城').click();
  await expect(market).toBeInViewport();

  const box = await page.locator('.page:not([inert]) iframe').boundingBox();
  if (!box) throw new Error('There is no page');
  await page.mouse.move(box.x + 300, box.y + 400);
  await page.mouse.down();
  await page.mouse.move(box.x + 40, box.y + 400, { steps: 10 });
  await page.mouse.up();
  await expect(tab(phone, '内容库')).toHaveAccessibleName(/^已选中/);
  await expect(phone.log).toContainText('"title":"内容库"');
});

test('what the user has scrolled to stays where it is, whatever arrives above it', async ({
  phone,
  page,
}) => {
  await phone.tapHome('学习频道');
  await expect(phone.top.getByText('猜你喜欢')).toBeAttached();
  await phone.back();
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/sections?**', async (route) => {
    await held;
    await route.continue();
  });
  await phone.tapHome('学习频道');
  await phone.scrollTo('7. 面授：公文写作');
  const course = phone.top.getByText('7. 面授：公文写作');
  const place = async () => Math.round((await course.boundingBox())?.y ?? 0);
  const before = await place();
  release();
  await expect(phone.top.getByText('猜你喜欢')).toBeAttached();
  await expect(phone.top.getByText('作业', { exact: true })).toBeAttached();
  await expect.poll(place).toBe(before);
});

test('another user finds the place, and nothing of the one before, while his own is on its way', async ({
  phone,
  page,
}) => {
  await phone.tapHome('学习频道');
  await expect(phone.top.getByText('猜你喜欢')).toBeAttached();
  await phone.scrollTo(/^17\. /);
  // That brings the next page. In a browser, unlike on a phone, the list then stands blank for a moment.
  await expect(phone.top.getByText(/^21\. /)).toBeAttached();
  const course = phone.top.getByText(/^17\. /);
  const place = async () => Math.round((await course.boundingBox())?.y ?? 0);
  await atRest(course);
  const before = await place();

  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route(/sections\?|messages|rules/, async (route) => {
    await held;
    await route.continue();
  });
  await phone.choose('用户', '周文');
  await expect(phone.top.getByText('猜你喜欢')).toHaveCount(0);
  await expect(phone.top.getByText('作业', { exact: true })).toHaveCount(0);
  await expect.poll(place).toBe(before);
  release();
  await expect(phone.top.getByText('猜你喜欢')).toBeAttached();
  await expect(phone.top.getByText('作业', { exact: true })).toBeAttached();
  await expect.poll(place).toBe(before);
});

test('a pull past the last tab tells the host, however slow it is', async ({ phone, page }) => {
  await phone.open('cmp://com.qz.tov.component.ele-channel/channelIndex?role_tag=few');
  await tab(phone, '资源商城').click();
  await expect(phone.log).toContainText('"title":"资源商城"');
  const box = await page.locator('.page:not([inert]) iframe').boundingBox();
  if (!box) throw new Error('There is no page');
  await page.waitForTimeout(400);
  await page.mouse.move(box.x + 300, box.y + 400);
  await page.mouse.down();
  await page.mouse.move(box.x + 200, box.y + 400, { steps: 5 });
  await page.waitForTimeout(400);
  await page.mouse.up();
  await expect(phone.log).toContainText('el_channel_lastpage_onscroll');
});

test('a channel from outside opens on top, and its tab gives way to the one before', async ({ phone }) => {
  await phone.tapHome('学习频道');
  await tab(phone, '排行榜').click();
  await expect(phone.log).toContainText('cmp://com.qz.tov.component.ele-rank/index');
  await phone.back();
  await expect(tab(phone, '推荐')).toHaveAccessibleName(/^已选中/);
});

test('the mirror stands in for a service that fails, and the last list for both', async ({
  phone,
  page,
  complaints,
}) => {
  await phone.choose('服务', 'error');
  await page.getByLabel('仅限地址含').fill('echannel_new_host');
  await phone.tapHome('学习频道');
  await expect(tab(phone, '推荐')).toBeVisible();
  await phone.back();
  await page.getByLabel('仅限地址含').fill('');
  await phone.tapHome('学习频道');
  await expect(tab(phone, '推荐')).toBeVisible();
  expect(complaints.splice(0).filter((text) => !text.includes('500'))).toEqual([]);
});

test('out of reach and without a list the page can try again; later the last list shows', async ({
  phone,
  complaints,
}) => {
  await phone.choose('服务', 'unreachable');
  await phone.tapHome('学习频道');
  await expect(phone.top.getByText('网络出现故障')).toBeVisible();
  await phone.choose('服务', 'none');
  await phone.top.getByText('重试').click();
  await expect(tab(phone, '推荐')).toBeVisible();
  await phone.back();
  await phone.choose('服务', 'unreachable');
  await phone.tapHome('学习频道');
  await expect(tab(phone, '推荐')).toBeVisible();
  expect(complaints.splice(0).filter((text) => !text.includes('ERR_EMPTY_RESPONSE'))).toEqual([]);
});

test('no key reaches the console or the log', async ({ phone, page }) => {
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  await phone.tapHome('学习频道');
  await expect(tab(phone, '推荐')).toBeVisible();
  await phone.open('cmp://com.qz.tov.component.ele-channel/channelIndex?role_tag=none&secret_key=s3cret');
  await expect(phone.log).toContainText('CHANNEL_LOAD');
  for (const secret of ['sample-key', 's3cret', 'ORUNA']) {
    expect(lines.join()).not.toContain(secret);
    await expect(phone.log).not.toContainText(secret);
  }
});
