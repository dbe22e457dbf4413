import { expect, test } from './phone';

test('what is subscribed to in a tag filter stands in my subscriptions, leads to its channel, and can be cancelled', async ({
  phone,
}) => {
  const button = (name: string) => phone.top.getByRole('button', { name, exact: true });

  await phone.openShow('标签选择');
  await phone.top.getByText('这部手机').click();
  await phone.top.getByText('抽屉，可订阅', { exact: true }).click();
  await button('安全').click();
  await button('新员工').click();
  await button('订阅').click();
  await expect(phone.log).toContainText('订阅成功 安全-新员工');

  await phone.open('react://com.qz.tov.component.ele-subscription/index');
  await expect(phone.top.getByText('新员工').first()).toBeVisible();
  await button('查看更多').first().click();
  await expect(phone.log).toContainText('channel_id=course&tags_id=%5B%22safety%22,%22newcomer%22%5D');
  await phone.back();

  await button('取消订阅').first().click();
  await phone.top.getByText('取消订阅', { exact: true }).click();
  await expect(phone.top.getByText(/^正在取消订阅课程中心频道中安全-新员工标签下的内容/)).toBeVisible();
  await button('确定').click();
  await expect(phone.log).toContainText('已取消订阅');
});
