import { expect, test } from './phone';

test('a resource market opens the page of a type, whatever signs its name holds', async ({ phone, page }) => {
  await phone.openShow('资源商城');
  await phone.top.getByRole('button', { name: '更多' }).nth(4).click();
  const values = page.locator('.foreign dd');
  await expect(values).toHaveText(['res_list', '9', /^%/, '$RE0200']);
  expect(decodeURIComponent(await values.nth(2).innerText())).toBe('习题&试卷 #1 (100%)');
});
