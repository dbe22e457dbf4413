import { expect, test } from './phone';

/** As fast fingers do: the second tap begins 120 ms after the first. */
const TWICE = { delay: 60 };

test('half a double tap answers nothing that the other half has opened or uncovered; a tap elsewhere counts', async ({
  phone,
  page,
}) => {
  const { top } = phone;
  const button = (name: string) => top.getByRole('button', { name, exact: true }).last();
  const filter = top.getByText('筛选', { exact: true }).last();
  const back = top.getByText('返回', { exact: true });
  await phone.open('cmp://com.qz.tov.component.ele-channel/channel?channel_id=course&uiType=vodUi');

  // Where the drawer has a chip.
  await filter.dblclick(TWICE);
  await expect(button('重置')).toBeVisible();
  await expect(back).toBeHidden();

  // Where the drawer takes all choices back.
  for (const name of ['新员工', '管理', '带团队']) {
    await phone.look();
    await button(name).click();
  }
  await back.dblclick({ ...TWICE, position: { x: 5, y: 5 } });
  await expect(back).toBeHidden();
  await expect(phone.log).not.toContainText('CHANNEL_APP002001001003');

  // Where the page has a course.
  await phone.look();
  await button('完成').dblclick(TWICE);
  await expect(button('重置')).toBeHidden();
  await expect(page.locator('.page')).toHaveCount(1);

  await phone.look();
  await filter.click();
  await button('完成').click();
  await top
    .getByText(/^\d+\. /)
    .first()
    .click();
  await expect(page.locator('.page')).toHaveCount(2);
});

test('a refusal is read before it goes', async ({ phone }) => {
  await phone.openShow('忙时入口');
  await phone.top.getByText('太多人在用').dblclick(TWICE);
  await phone.look();
  await phone.top.getByText('我知道了').click();
  await expect(phone.top.getByText('我知道了')).toBeHidden();
});
