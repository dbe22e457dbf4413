import { expect, test } from './phone';

const RANK = 'cmp://com.qz.tov.component.ele-rank/index';

test('a leaderboard is chosen, read to its end and shown as cards, and the back key closes the page alone', async ({
  phone,
}) => {
  await phone.open(`${RANK}?tovBizType=paused`);
  await expect(phone.top.getByText(/^更新维护中/)).toBeVisible();
  await phone.open(RANK);
  await expect(phone.top.getByText(/^获得学时\d+,超过\d+%的人$/)).toBeVisible();
  await phone.top.getByRole('button', { name: '积分周榜筛选' }).click();
  await phone.back();
  await expect(phone.top.getByRole('menuitem')).toHaveCount(0);
  await phone.top.getByRole('button', { name: '积分周榜筛选' }).click();
  await phone.top.getByRole('menuitem', { name: '星星总榜' }).click();
  await expect(phone.top.getByText(/^累计星星/)).toBeVisible();
  await phone.scrollTo('曾好');

  await phone.top.getByRole('button', { name: '切换为卡片' }).click();
  await phone.top.getByRole('button', { name: '本部门' }).click();
  await expect(phone.top.getByRole('button', { name: '切换为列表' })).toBeVisible();
  await phone.back();
  await expect(phone.top.getByText(/^更新维护中/)).toBeVisible();
});

test('what comes late for one leaderboard never shows under the name of another', async ({ phone, page }) => {
  await phone.choose('服务', 'late');
  await page.getByLabel('仅限地址含').fill('learnPoint');
  await phone.tapHome('排行榜');
  const late = page.waitForResponse(/learnPoint/);
  await phone.top.getByRole('button', { name: '积分周榜筛选' }).click();
  await phone.top.getByRole('menuitem', { name: '学时总榜' }).click();
  const first = phone.top.getByLabel(/^状元/);
  await expect(first).toHaveAccessibleName(/^状元 曾好/);
  await (await late).finished();
  await page.waitForTimeout(500);
  await expect(first).toHaveAccessibleName(/^状元 曾好/);
});

test('the ranking of matches is a web page of the user, from which a rival is played', async ({ phone }) => {
  await phone.open(`${RANK}?isWebPKRank=true&id=pk-501`);
  const web = phone.top.frameLocator('iframe');
  await expect(web.getByText('已登录')).toBeVisible();
  await web.getByRole('button', { name: '挑战' }).first().click();
  await expect(phone.log).toContainText('/pk_match?rival_id=2002&pk_id=pk-501');
});
