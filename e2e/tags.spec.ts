import { expect, test, type PhonePage } from './phone';

async function openFilter(phone: PhonePage, name: string) {
  await phone.openShow('标签选择');
  await phone.top.getByText('20 组订阅').click();
  await phone.top.getByText(name, { exact: true }).click();
}

const chip = (phone: PhonePage, name: string) => phone.top.getByRole('button', { name, exact: true }).last();

test('tags are chosen in a drawer and its panels, and subscribed to; the way to all subscriptions leads out', async ({
  phone,
}) => {
  await openFilter(phone, '抽屉，可订阅');
  await chip(phone, '安全').click();
  await chip(phone, '行业').click();
  await chip(phone, '能源').click();
  await phone.back();
  await expect(chip(phone, '能源')).toBeHidden();

  await chip(phone, '订阅').click();
  await expect(phone.top.getByText(/^您已订阅超过20组内容/)).toBeVisible();
  await chip(phone, '确定').click();
  await chip(phone, '取消订阅').click();
  await expect(phone.top.getByText(/^正在取消"安全-能源"/)).toBeVisible();
  await chip(phone, '确定').click();
  await chip(phone, '订阅').click();
  await chip(phone, '去“我的订阅”').click();
  await expect(phone.log).toContainText('react://com.qz.tov.component.ele-subscription/index');
});

test('a level of tags that the tree leaves out comes from the service', async ({ phone }) => {
  await openFilter(phone, 'X 逐级');
  for (const name of ['主题', '数学', '代数', '方程', '完成']) await chip(phone, name).click();
  await expect(phone.top.getByText(/"主题\/数学\/代数\/方程" true/)).toBeVisible();
});
