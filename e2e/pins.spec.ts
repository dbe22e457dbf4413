import { atRest, expect, test, type PhonePage } from './phone';

const PINS = 'cmp://com.qz.tov.component.groupstick-plugin/index?convid=';

/** A file's row has its one button right below the name. */
const buttonOf = (phone: PhonePage, file: string | RegExp) =>
  phone.top.getByText(file).locator('xpath=following::*[@role="button"][1]');

test('pinned messages go on to the last; a download that breaks off can be tried again', async ({
  phone,
}) => {
  await phone.open(`${PINS}pages`);
  await phone.scrollTo('欢迎新同事！');
  await expect(phone.top.getByText('没有更多了')).toBeVisible();
  const button = buttonOf(phone, '断在一半.mp3');
  await button.click();
  await expect(button).toHaveText('取消');
  await expect(button).toHaveText('重新下载');
});

test('a download begins by a double tap too, goes on after a stop, and leaves its file for the next page', async ({
  phone,
}) => {
  await phone.open(`${PINS}files`);
  const button = buttonOf(phone, /^安全培训总结报告/);
  await expect(button).toHaveText('下载');
  await button.dblclick({ delay: 40 });
  await expect(button).toHaveText('取消');
  await phone.look();
  await button.click();
  await expect(button).toHaveText('继续下载');
  await phone.look();
  await button.click();
  await expect(button).toHaveText('打开');
  await phone.look();
  await phone.back();
  await phone.open(`${PINS}files`);
  await expect(button).toHaveText('打开');
  await phone.look();
  await button.click();
  await expect(phone.log.getByText('打开文件')).toBeVisible();
});

test('messages are un-pinned by a swipe, or several at once', async ({ phone }) => {
  // What a run un-pins is gone until the server ends.
  await phone.open(`${PINS}run-${Date.now()}`);
  const first = phone.top.getByText('周五下午三点');
  const second = phone.top.getByText('安全培训总结报告');
  const third = phone.top.getByText('本周安排');
  await expect(first).toBeVisible();
  // By two fingers: where the page is busy, a slow drag begins with a long press.
  await first.hover();
  await phone.page.mouse.wheel(80, 0);
  const unpin = phone.top.getByRole('button', { name: '取消置顶' });
  await atRest(unpin.first());
  await unpin.first().click();
  await expect(first).toHaveCount(0);

  await second.click({ delay: 800 });
  await phone.top.getByRole('checkbox').nth(0).click();
  await phone.top.getByRole('checkbox').nth(2).click();
  await unpin.last().click();
  await expect(phone.log.getByText('已取消置顶').first()).toBeVisible();
  await expect(second).toHaveCount(0);
  await expect(third).toHaveCount(0);
});
