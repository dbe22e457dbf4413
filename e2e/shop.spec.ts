import { expect, test } from './phone';

test('the shop shows its goods to the last one, and a button leads back to its top', async ({ phone }) => {
  const button = (name: string | RegExp) => phone.top.getByRole('button', { name });
  await phone.tapHome('商城');
  await expect(phone.top.getByText('99+')).toBeVisible();
  await expect(phone.top.getByText('商城', { exact: true })).toBeHidden();
  // The bar that is yet to come does not stand in the banner's way.
  await button(/^广告 /).click({ trial: true, position: { x: 180, y: 10 } });

  await phone.scrollTo(/^没有标签的专区/);
  await expect(phone.top.getByText('商城', { exact: true })).toBeVisible();
  await phone.top.getByText('本周上新').click();
  await expect(phone.log).toContainText('tagDetail?tagId=13');
  await phone.back();
  await button('头戴式降噪耳机').last().click();
  await expect(phone.log).toContainText('goodsDetail?goodsId=5002');
  await phone.back();

  await button('回到顶部').click();
  await expect(button('回到顶部')).toBeHidden();
  await expect(phone.top.getByText('我的余额')).toBeInViewport();
});

test('a guest who wants the orders comes to the log-in page, and the log-in loads the shop anew', async ({
  phone,
  complaints,
}) => {
  const { top, page } = phone;
  const signedIn = page.getByLabel('已登录');
  await signedIn.click();
  await phone.tapHome('商城');
  await expect(top.getByText('--')).toBeVisible();
  await top.getByRole('button', { name: '菜单' }).click();
  await top.getByRole('menuitem', { name: '我的订单' }).click();
  await expect(page.locator('.page:not([inert])').getByText('login')).toBeVisible();
  await phone.back();

  // One service fails meanwhile: what it told before stays.
  await page.getByLabel('仅限地址含').fill('v1/zones');
  await phone.choose('服务', 'error');
  await signedIn.click();
  await expect(top.getByText('99+')).toBeVisible();
  await expect(top.getByText('¥12,480.50')).toBeVisible();
  await expect(top.getByText('本周上新')).toBeAttached();
  expect(complaints.splice(0).filter((text) => !text.includes('500'))).toEqual([]);
});
