import { expect, test } from './phone';

const COMPONENT = 'cmp://com.qz.tov.component.';

test('what one component names opens in another: an app from the channel, a channel from a pinned link', async ({
  phone,
}) => {
  await phone.open(`${COMPONENT}ele-channel/resources?channel_id=course&sort_type=1&tag_id=manage`);
  await phone.top.getByText('4991. 词典').click();
  await expect(phone.top.getByText('应用介绍')).toBeVisible();
  await phone.back();
  await phone.back();

  await phone.open(`${COMPONENT}groupstick-plugin/index?convid=1`);
  await phone.scrollTo(/^新员工入职必读/);
  await phone.top.getByText(/^新员工入职必读/).click();
  await expect(phone.top.getByText('课程中心')).toBeVisible();
  await expect(phone.top.getByText(/^1\. 安全生产基础/)).toBeVisible();
});
