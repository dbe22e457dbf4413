import { expect, test } from './phone';

const NEWS = 'cmp://com.qz.tov.component.rnnews';
const ODD = `"'</script><script>document.title='broken'</script>&amp;`;

test('whatever names hold shows as text, and nothing in an article reaches the app or the rest of its page', async ({
  phone,
  page,
}) => {
  await phone.open(`${NEWS}/newsDetail?newsid=7001-0`);
  const web = phone.top.frameLocator('iframe');
  for (const name of ['标题', '来源', '附件', '标签']) {
    await expect(web.getByText(`${name} ${ODD}`)).toBeVisible();
  }
  await expect(web.getByText('应用够不着 存储够不着')).toBeVisible();

  await web.frameLocator('iframe').getByRole('button', { name: 'Pretend' }).click();
  await expect(web.getByText('冒充')).toHaveCount(0);
  await web.getByText('标签').click();
  await expect(phone.log.getByText(`"tagName":"标签`)).toHaveCount(1);
  await expect(phone.log.getByText(/冒充|example/)).toHaveCount(0);
  await expect(phone.top.getByText('标签新闻', { exact: true })).toBeVisible();
  expect(await page.title()).not.toBe('broken');
});

test('comments show who wrote them, and a page that loads anew gets all it had', async ({ phone, page }) => {
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  await expect(web.getByText(`作者 ${ODD}`)).toBeVisible();
  await expect(web.getByText('全部评论(12)')).toBeVisible();

  const document = page.frames().find((frame) => frame.url() === 'about:srcdoc');
  await document?.evaluate(() => location.reload());
  await expect(web.getByText(`作者 ${ODD}`)).toBeVisible();
  await expect(web.getByAltText('老周和他的班组')).toBeVisible();

  await web.getByRole('button', { name: '举报' }).nth(1).click();
  await phone.look();
  await phone.top.getByText('广告骚扰').click();
  await expect(phone.log.getByText('举报成功')).toBeVisible();
  await expect(phone.top.getByText('广告骚扰')).toHaveCount(0);
  await web.getByRole('button', { name: '更多评论' }).press('Enter');
  await expect(phone.top.getByText('评论', { exact: true }).first()).toBeVisible();
});

test('a picture that cannot be had is out of sight until the connection is back; in a link it follows that', async ({
  phone,
  page,
  complaints,
}) => {
  const picture = '/simulator/samples/safety@2x.png';
  const content = `<p>正文</p><a href="https://example.com/linked"><img src="${picture}" alt="图"></a>`;
  await page.route(/news_url\/news\/7001-31(\?|$)/, (route) =>
    route.fulfill({ json: { id: '7001-31', type: 1, title: '标题', content } }),
  );
  await page.route(`**${picture}`, (route) => route.abort());
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  const image = web.getByAltText('图');
  await expect(web.getByText('全部评论')).toBeVisible();
  await expect(image).toBeHidden();
  // The browser itself reports the picture that does not load.
  expect(complaints.splice(0)).toHaveLength(1);

  await page.unroute(`**${picture}`);
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await image.click();
  await expect(phone.log.getByText('打开 https://example.com/linked')).toBeVisible();
  await phone.back();
  await expect(image).toBeVisible();
});

test('scripts of an article open nothing by themselves; what a user taps opens', async ({ phone, page }) => {
  const content = `<p>正文</p><a href="https://example.com/tapped">链接</a>
    <a href="https://example.com/script"><button id="labelled">按钮</button></a><label for="labelled"></label>
    <script>
      const open = () => {
        const [, uuid] = /"uuid":"(\\w+)"/.exec(document.documentElement.innerHTML) ?? [];
        const payload = { url: 'https://example.com/script' };
        parent.postMessage(JSON.stringify({ command: 'jump actOrPoll', uuid, payload }), '*');
        document.querySelector('label').click();
      };
      for (const event of ['load', 'mouseup']) addEventListener(event, () => setTimeout(open, 100));
      const [, link] = document.querySelectorAll('a');
      Object.defineProperty(Object.prototype, 'toJSON', {
        value() {
          if (this.url?.endsWith('tapped')) link.dispatchEvent(new MouseEvent('click', { bubbles: true }));
          return this;
        },
      });
    </script>`;
  await page.route(/news_url\/news\/7001-31(\?|$)/, (route) =>
    route.fulfill({ json: { id: '7001-31', type: 1, title: '标题', content } }),
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  await expect(web.getByText('全部评论')).toBeVisible();
  await phone.look();
  await web.getByText('正文').click();
  await phone.look();
  await web.getByText('链接').click();
  await expect(phone.log.getByText('打开 https://example.com/tapped')).toBeVisible();
  await expect(phone.log.getByText('example.com/script')).toHaveCount(0);
});

test('an article does not hear what is told to another one', async ({ phone, page }) => {
  const content = `<p id="heard">听到</p><script>
    addEventListener('message', ({ data }) => heard.append(' ' + JSON.parse(data).newsId));
  </script>`;
  await page.route(/news_url\/news\/7001-0(\?|$)/, (route) =>
    route.fulfill({ json: { id: '7001-0', type: 1, title: '标题', content } }),
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-0`);
  const heard = phone.top.frameLocator('iframe').locator('#heard');
  await expect(heard).toContainText('7001-0');
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  await expect(phone.top.frameLocator('iframe').getByText('全部评论(12)')).toBeVisible();
  await phone.back();
  await expect(heard).toHaveText(/^听到( 7001-0)+$/);
});

test('recordings play one at a time; one that is gone says so', async ({ phone, complaints }) => {
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  const recordings = web.locator('[isAudioTag]');
  const playing = web.locator('.playing');
  await web.getByRole('button', { name: '老周的话' }).press('Enter');
  await expect(playing).toContainText('老周的话');
  await recordings.nth(1).click();
  await expect(playing).toContainText('徒弟们的话');
  await expect(playing.locator('.audio-time')).toHaveText('00:01');
  await recordings.nth(2).click();
  await expect(web.getByRole('alert')).toHaveText('没有可以播放的音频');
  await expect(playing).toHaveCount(0);
  // The browser itself reports the address that does not exist.
  expect(complaints.splice(0).filter((text) => !text.includes('ERR_NAME_NOT_RESOLVED'))).toEqual([]);
});

test('a news opens from its list with its pictures, and leads on', async ({ phone }) => {
  await phone.open(`${NEWS}/newsTagPage?tagId=42`);
  await phone.top.getByText('图书馆新到').first().click();
  const web = phone.top.frameLocator('iframe');
  const title = web.getByRole('heading', { name: '图书馆新到' });
  await expect(title).toBeVisible();
  const picture = web.getByAltText('老周和他的班组');
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);

  await picture.click();
  const photo = phone.top.getByLabel('2/2');
  await photo.click();
  await expect(photo).toBeHidden();

  await web.getByText('更多新闻').scrollIntoViewIfNeeded();
  await web.getByText('夏季高温').click();
  await expect(web.getByRole('heading', { name: '夏季高温' })).toBeVisible();
  await phone.top.getByRole('button', { name: '上一篇' }).click();
  await expect(title).toBeVisible();
});

test('a news that was read opens again without its service', async ({ phone, complaints }) => {
  const title = phone.top.frameLocator('iframe').getByRole('heading', { name: '夏季高温' });
  await phone.open(`${NEWS}/newsDetail?newsid=7001-33`);
  await expect(title).toBeVisible();
  await phone.back();
  await phone.choose('服务', 'unreachable');
  await phone.open(`${NEWS}/newsDetail?newsid=7001-33`);
  await expect(title).toBeVisible();
  // The browser itself reports each request without an answer.
  expect(complaints.splice(0).filter((text) => !text.includes('ERR_EMPTY_RESPONSE'))).toEqual([]);
});
