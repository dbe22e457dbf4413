import { expect, test } from './phone';

test('a month shows festivals, solar terms and lunar days, and a day can be picked', async ({
  phone,
  page,
}) => {
  await page.clock.setFixedTime(new Date(2024, 1, 10, 8));
  await phone.openShow('日历');
  const day = (name: string) => phone.top.getByRole('button', { name, exact: true }).first();
  await expect(day('4 立春')).toBeVisible();
  await expect(day('11 初二')).toBeVisible();
  await day('10 春节').click();
  await expect(phone.top.getByText('选了 2 月 10 日')).toBeVisible();
  await phone.top.getByLabel('下个月').first().click();
  await expect(day('8 妇女节')).toBeVisible();
});

test('a catalogue opens category by category, in two panes and under tabs', async ({ phone }) => {
  await phone.openShow('分类浏览');
  const { top } = phone;
  await top.getByText('跨部门沟通').click();
  await expect(top.getByText('onItemPress 跨部门沟通与协作的方法和案例 管理能力')).toBeVisible();

  // Three columns, so the fourth item begins the second row.
  const [first, third, fourth] = await Promise.all(
    ['带好团队', '读书会', '跨部门沟通'].map((name) => top.getByRole('button', { name }).boundingBox()),
  );
  expect(third?.y).toBe(first?.y);
  expect(fourth?.x).toBe(first?.x);

  await top.getByText('专业技能').click();
  await expect(top.getByText('onCategoryPress 专业技能')).toBeVisible();
  await expect(top.getByText('带好团队')).toBeHidden();

  await top.getByText('五个标签').click();
  await top.getByLabel('全部').click();
  await expect(top.getByText('全部选项')).toBeVisible();
  await top.getByText('新员工').last().click();
  await expect(top.getByText('第一周')).toBeInViewport();
});

test('a press in a field does not count as one beside it, which puts the keyboard away', async ({
  phone,
  page,
}) => {
  await phone.openShow('输入框与小部件');
  // The field stands where the row was.
  await phone.look();
  const field = phone.top.getByPlaceholder('一行文字');
  await field.click();
  await page.keyboard.type('你好');
  await expect(field).toHaveValue('你好');
  await phone.top.getByText(/^Base64/).click();
  await expect(field).not.toBeFocused();
});
