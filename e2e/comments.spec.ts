import { atRest, expect, test } from './phone';

test('what a guest writes below a news is sent once after the log-in; who has written it deletes it', async ({
  phone,
  page,
}) => {
  const signedIn = page.getByLabel('已登录');
  const button = (name: string) => phone.top.getByRole('button', { name, exact: true });
  const below = phone.top.frameLocator('iframe').getByText('我也想参观');
  await signedIn.uncheck();
  await phone.open('cmp://com.qz.tov.component.rnnews/newsDetail?newsid=7001-35');
  await phone.top.getByRole('textbox', { name: '写评论' }).fill('我也想参观');
  await button('发送评论').click();
  await expect(phone.log.getByText('login')).toBeVisible();
  await signedIn.check();
  await phone.back();
  await expect(below).toHaveCount(1);

  await button('查看评论').click();
  await button('删除这条评论').click();
  await atRest(button('删除'));
  await button('删除').click();
  await expect(phone.top.getByText('我也想参观')).toHaveCount(0);
  await phone.back();
  await expect(phone.top.frameLocator('iframe').getByText('写得真好').first()).toBeVisible();
  await expect(below).toHaveCount(0);
});
