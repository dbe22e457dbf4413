import { expect, test, type PhonePage } from './phone';

async function press(phone: PhonePage, name: string) {
  await phone.top.getByRole('button', { name, exact: true }).click();
}

test('a page whose data fails says so, and its button really tries again', async ({ phone, complaints }) => {
  await phone.choose('服务', 'error');
  await phone.tapHome('控件库');
  for (const name of ['初始数据', '请求与状态']) {
    await press(phone, name);
    await phone.top.getByText('重试').click();
    await expect(phone.top.getByText('网络出现故障')).toBeVisible();
    await phone.choose('服务', 'none');
    await phone.look();
    await phone.top.getByText('重试').click();
    await expect(phone.top.getByText('你好')).toBeVisible();
    await phone.back();
    await phone.choose('服务', 'error');
  }
  // The browser itself reports each request that was answered by an error.
  expect(complaints.splice(0).filter((text) => !text.includes('500'))).toEqual([]);
});

test('a page that is left while it loads stays quiet, and its answer is there the next time', async ({
  phone,
  page,
}) => {
  await phone.tapHome('控件库');
  let answer = () => {};
  await page.route(/greeting/, async (route) => {
    await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  const answered = page.waitForResponse(/greeting/);
  await press(phone, '请求与状态');
  await expect(phone.top.getByText('加载中...')).toBeVisible();
  await phone.back();
  answer();
  await answered;
  await page.unroute(/greeting/);
  await press(phone, '请求与状态');
  await expect(phone.top.getByText('你好')).toBeVisible();
});

test('an app and the web page that it shows exchange messages, and the page stays in its frame', async ({
  phone,
}) => {
  await phone.tapHome('控件库');
  await press(phone, '网页');
  const web = phone.top.frameLocator('iframe');
  await phone.top.getByRole('button', { name: '告诉网页' }).click();
  await expect(web.getByText('应用按了按钮')).toBeVisible();
  await web.getByRole('button', { name: '告诉应用' }).click();
  await expect(phone.top.getByText('网页按了按钮')).toBeVisible();
  await expect(phone.top.locator('iframe')).not.toHaveAttribute('sandbox', /allow-same-origin/);
});

test('a screen in the generic route has its own header, and a bar of its own leaves the page', async ({
  phone,
}) => {
  await phone.tapHome('控件库');
  await press(phone, '通用路由');
  await phone.top.getByRole('button', { name: '打开一个页面' }).click();
  await expect(phone.top.getByRole('heading', { name: '页头与菜单' })).toBeVisible();
  await phone.back();
  await phone.back();
  await press(phone, '皮肤导航栏');
  await phone.top.getByRole('button', { name: '返回', exact: true }).click();
  await expect(phone.top.getByText('皮肤图片')).toBeHidden();
});
