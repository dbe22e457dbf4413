import { expect, test, type PhonePage } from './phone';

const CHANNEL = 'cmp://com.qz.tov.component.ele-channel';

const choice = (phone: PhonePage, name: string) => phone.top.getByRole('button', { name, exact: true });

test('a channel shows its sections with their data, and its resources page by page and filtered', async ({
  phone,
}) => {
  await phone.tapHome('学习频道');
  for (const text of ['周五停电，考试顺延', '往期回顾：沟通工作坊', '看数据', '近期开课']) {
    await expect(phone.top.getByText(text)).toBeVisible();
  }
  await phone.scrollTo(/^36\. /);
  await expect(phone.top.getByText('没有更多数据啦')).toBeVisible();

  await phone.open(`${CHANNEL}/channel?channel_id=course`);
  await expect(phone.top.getByText('共5000个相关资源')).toBeVisible();
  await choice(phone, '标签筛选').click();
  await choice(phone, '带团队').click();
  await choice(phone, '完成').click();
  await expect(phone.top.getByText('共1000个相关资源')).toBeVisible();
  await choice(phone, '综合排序筛选').click();
  await phone.top.getByRole('menuitem', { name: '最新' }).click();
  await expect(phone.top.getByText(/^4996\. /)).toBeVisible();
  // The filters stay in reach.
  await phone.scrollTo(/^4946\. /);
  await choice(phone, '价格筛选').last().click();
  await phone.top.getByRole('menuitem', { name: '免费' }).click();
  await expect(phone.top.getByText(/^4946\. /)).toBeHidden();
});

test('a channel that was open before shows at once, however slow or broken its services are', async ({
  phone,
  complaints,
}) => {
  const address = `${CHANNEL}/resources?library_id=books&title=图书`;
  await phone.open(address);
  await expect(phone.top.getByText(/^3\. /)).toBeVisible();
  await phone.back();
  const waitForEver = () => {};
  await phone.page.route('**/service/**', waitForEver);
  await phone.open(address);
  await expect(phone.top.getByText(/^3\. /)).toBeVisible();
  await phone.back();
  await phone.page.unroute('**/service/**', waitForEver);

  await phone.choose('服务', 'error');
  await phone.open(address);
  await expect(phone.top.getByText(/^3\. /)).toBeVisible();
  await choice(phone, '综合排序筛选').click();
  await phone.top.getByRole('menuitem', { name: '最新' }).click();
  await expect(phone.top.getByText('网络出现故障')).toBeVisible();
  await phone.choose('服务', 'none');
  await choice(phone, '重试').click();
  await expect(phone.top.getByText('网络出现故障')).toBeHidden();
  await expect(phone.top.getByText(/^297\. /)).toBeVisible();
  expect(complaints.splice(0).filter((text) => !text.includes('500'))).toEqual([]);
});

test('an X page is narrowed tag by tag, and begins with that on the next visit', async ({ phone }) => {
  const address = `${CHANNEL}/channel?channel_id=course&isXUi=true`;
  await phone.open(address);
  await choice(phone, '管理').click();
  await phone.top.getByRole('menuitem', { name: '专业技能' }).click();
  await phone.top.getByRole('menuitem', { name: '看数据' }).click();
  await expect(phone.top.getByText(/^4\. /)).toBeVisible();
  await phone.back();
  await phone.open(address);
  await expect(choice(phone, '看数据')).toBeVisible();
  await expect(phone.top.getByText(/^4\. /)).toBeVisible();
});

test('coming courses stand by days, page after page, and can be loaded anew', async ({
  phone,
  complaints,
}) => {
  await phone.choose('服务', 'error');
  await phone.open(`${CHANNEL}/preview?ruleId=coming`);
  await expect(phone.top.getByText('网络出现故障')).toBeVisible();
  await phone.choose('服务', 'none');
  await choice(phone, '重试').click();
  await expect(phone.top.getByText(/^今天|^明天/).first()).toBeVisible();
  await phone.scrollTo('没有更多预告内容啦！');
  expect(complaints.splice(0).filter((text) => !text.includes('500'))).toEqual([]);
});

test("the page's secret key reaches neither the console nor a usage event", async ({ phone, page }) => {
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  await phone.open(`${CHANNEL}/channel?channel_id=course&secret_key=s3cret&biz_type=partner`);
  await phone.top.getByText(/^2\. /).click();
  await expect(phone.log).toContainText('CHANNEL_RESOURCELIST_VIEWRESOURCE_CLICKANDLOAD');
  expect(lines.join()).not.toContain('s3cret');
  await expect(phone.log).not.toContainText('s3cret');
});
