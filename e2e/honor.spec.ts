import { atRest, expect, test } from './phone';

const NEWS = 'cmp://com.qz.tov.component.rnnews';

test('an honour is posted with the photos that are left, opens with them, and is deleted again', async ({
  phone,
}) => {
  await phone.open(`${NEWS}/honor`);
  const button = (name: string) => phone.top.getByRole('button', { name, exact: true });
  await button('发布荣誉').click();
  await phone.top.getByRole('textbox', { name: '标题' }).fill('跳绳比赛第三名');
  await phone.top.getByRole('textbox', { name: '描述' }).fill('每分钟二百零三下');
  await button('添加照片').click();
  await expect(button('移除照片')).toHaveCount(2);
  await button('移除照片').first().click();
  // Both uploads have ended by then.
  await expect(button('移除照片').locator('..').locator('img[src*="cs_url"]')).toBeVisible();
  await expect(button('移除照片')).toHaveCount(1);
  await button('发布').click();
  // The form has the same text until it has slid away.
  await expect(phone.top.getByLabel('标题')).toHaveCount(0);

  const honor = phone.top.getByText('跳绳比赛第三名');
  await honor.click();
  const web = phone.top.frameLocator('iframe');
  await expect(web.getByText('每分钟二百零三下')).toBeVisible();
  const pictures = web.locator('.content img');
  await expect(pictures).toHaveCount(1);
  await expect
    .poll(() => pictures.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
  await phone.back();
  await button('删除荣誉').click();
  await button('删除 跳绳比赛第三名').click();
  await atRest(button('确定'));
  await button('确定').click();
  await expect(honor).toHaveCount(0);
});

test('audit messages go on to the oldest; a page that fails can be asked for again', async ({
  phone,
  complaints,
}) => {
  await phone.open(`${NEWS}/newsAuditPage`);
  const more = phone.top.getByText('更多消息');
  const messages = phone.top.getByText('您的投稿');
  await expect(messages).toHaveCount(3);
  await phone.choose('服务', 'error');
  await more.click();
  await expect(phone.log.getByText('请求失败')).toBeVisible();
  await expect(messages).toHaveCount(3);
  // The browser itself reports the failure.
  expect(complaints.splice(0)).toHaveLength(1);
  await phone.choose('服务', 'none');
  for (const count of [6, 7]) {
    await phone.look();
    await more.click();
    await expect(messages).toHaveCount(count);
  }
  await phone.top.getByText('查看新闻').first().click();
  await expect(phone.log.getByText('newsDetail?newsid=7001-36')).toBeVisible();
});
