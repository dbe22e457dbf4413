import { expect, test } from './phone';

test('every component opens as a page of its own and the back key closes it', async ({ phone, page }) => {
  const names = await page.locator('.home button').allInnerTexts();
  expect(names).toHaveLength(8);
  for (const name of names) {
    await phone.tapHome(name);
    await expect(phone.top.locator('#root > *')).toBeVisible();
    await phone.back();
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});

test('the back key closes a list first, then a screen, then the page', async ({ phone, page }) => {
  await phone.openShow('页头');
  await phone.top.getByLabel('更多').click();
  await expect(phone.top.getByText('举报')).toBeVisible();
  await phone.back();
  await expect(phone.top.getByText('举报')).toBeHidden();
  await phone.back();
  await expect(phone.top.getByText('页头与菜单')).toBeHidden();
  await phone.back();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a page below another stays alive, and pages share no module state', async ({ phone, page }) => {
  await phone.tapHome('控件库');
  const mark = () => page.locator('iframe').first().contentFrame().locator('html');
  await mark().evaluate(() => Object.assign(globalThis, { mark: 'first' }));
  await phone.open('cmp://gallery/index');
  await expect(phone.top.getByText('页头', { exact: true })).toBeVisible();
  expect(await phone.top.locator('html').evaluate(() => 'mark' in globalThis)).toBe(false);
  await phone.back();
  expect(await mark().evaluate(() => 'mark' in globalThis)).toBe(true);
});

test('the page of another component shows inside a page, or opens by a button', async ({ phone }) => {
  await phone.openShow('页中页');
  await expect(phone.top.frameLocator('iframe').getByText('内容预告')).toBeVisible();
  await phone.top.getByText('打开商店').click();
  await expect(phone.page.locator('.foreign')).toContainText('com.qz.sample.shop');
});

test('foreign pages show their parameters, dangerous addresses stay shut, secrets stay out of the log', async ({
  phone,
  page,
}) => {
  await phone.open('javascript:alert(1)');
  await expect(page.locator('iframe, .foreign')).toHaveCount(0);
  await phone.open('cmp://com.qz.other/detail?id=7&app_key=k1&name=a%26b');
  await expect(page.locator('.foreign')).toContainText('a%26b');
  await expect(phone.log).toContainText('id=7');
  await expect(phone.log).not.toContainText('k1');
});

test.describe('for a reader of English', () => {
  test.use({ locale: 'en-US' });

  test('the simulator and the page around a news speak English', async ({ page, phone }) => {
    await phone.tapHome('News');
    await phone.top.getByText('通知', { exact: true }).first().click();
    await expect(page.getByRole('combobox', { name: 'Component' })).toHaveValue(
      'com.qz.tov.component.rnnews',
    );
    await page.getByRole('button', { name: 'Article', exact: true }).click();
    await expect(phone.top.getByRole('button', { name: 'Show the comments' })).toBeVisible();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await expect(page.getByRole('button', { name: /[一-龥]/ })).toHaveCount(0);
  });
});
