import { expect, test } from './phone';

test('lists open beside their trigger, inside the window, whichever way the page runs', async ({
  phone,
  page,
}) => {
  const roomBeside = async () => {
    const list = await phone.top.getByRole('menu').boundingBox();
    const screen = await page.locator('.page:not([inert]) iframe').boundingBox();
    if (!list || !screen) throw new Error('There is no list');
    const left = list.x - screen.x;
    return { left: Math.round(left), right: Math.round(screen.width - left - list.width) };
  };
  const expectRoom = async (trigger: string, room: Partial<Awaited<ReturnType<typeof roomBeside>>>) => {
    await phone.top.getByText(trigger, { exact: true }).click();
    await expect.poll(roomBeside).toMatchObject(room);
    await phone.back();
  };

  await phone.openShow('弹出层');
  await expectRoom('菜单', { right: 10 });
  await expectRoom('向上打开', { left: 14 });
  // The phone starts its open page again.
  await page.getByLabel('从右到左').click();
  await phone.top.getByText('弹出层', { exact: true }).click();
  await expectRoom('菜单', { left: 10 });
});

test('the search bar has a way out on iOS only, and its choice and term reach the page', async ({
  phone,
}) => {
  for (const os of ['android', 'ios']) {
    await phone.choose('系统', os);
    await phone.openShow('输入与搜索');
    const bar = phone.top.getByTestId('SearchInputView options');
    await bar.getByText('全部').click();
    await phone.top.getByRole('menuitem', { name: '课程' }).click();
    await expect(phone.top.getByText('onOptionSelect {"value":"课程"} 1')).toBeVisible();
    await bar.getByPlaceholder('搜索课程').fill('安全');
    await expect(phone.top.getByText('onChangeText "安全"')).toBeVisible();
    await bar.getByPlaceholder('搜索课程').press('Enter');
    await expect(phone.top.getByText('onSubmitEditing (event)')).toBeVisible();
    await expect(bar.getByText('取消')).toBeVisible({ visible: os === 'ios' });
    await phone.back();
    await phone.back();
  }
});

test('a question is answered, and a short message shows', async ({ phone, page }) => {
  await phone.openShow('弹出层');
  await phone.top.getByRole('button', { name: '取消评论' }).click();
  await phone.top.getByRole('button', { name: '取消', exact: true }).click();
  await phone.top.getByRole('button', { name: '取消评论' }).click();
  await phone.top.getByRole('button', { name: '确定' }).click();
  await expect(phone.top.getByText('onPositive')).toBeVisible();
  await phone.top.getByRole('button', { name: '发布' }).click();
  await expect(page.getByText('发布成功').first()).toBeVisible();
});
