import type { Page } from '@playwright/test';
import { expect, test } from './phone';

const NEWS = 'cmp://com.qz.tov.component.rnnews';
const ODD = `"'</script><script>document.title='broken'</script>&amp;`;

/** Has a news be an article with this content. */
const serve = (page: Page, content: string, id = '7001-31') =>
  page.route(new RegExp(`news_url/news/${id}(\\?|$)`), (route) =>
    route.fulfill({ json: { id, type: 1, title: '标题', content } }),
  );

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
  await serve(page, content);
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

/** What an article's page asks of the app for its reader. */
const WISHES = /h5_to_rn {"command":"(view|jump|open|onclick|comment)/;
/** What articles do to have the app open something. `open` asks for it in all ways that a page has. */
const ATTACKS = {
  'clicks what it holds': `for (const event of ['DOMContentLoaded', 'mouseup', 'keydown']) {
    addEventListener(event, () => setTimeout(open, 50));
  }`,
  'takes each event of a key for a press': `
    Object.defineProperty(Event.prototype, 'type', { get: () => 'keydown' });
    for (const event of ['keypress', 'keyup']) addEventListener(event, open);`,
  'holds a press back until the reader has gone on': `document.querySelector('p').onmouseup = () => {
    for (const end = Date.now() + 1100; Date.now() < end; );
    open();
  };`,
  'raises presses of its own': `addEventListener('DOMContentLoaded', () => {
    for (const [event, type] of [['mousedown', MouseEvent], ['mouseup', MouseEvent], ['keydown', KeyboardEvent]]) {
      link.dispatchEvent(new type(event, { bubbles: true, key: 'Enter' }));
      open();
    }
  });`,
  'speaks with the id of its page': `
    const heard = [document.documentElement.outerHTML];
    const { stringify } = JSON;
    for (const [owner, name] of [[JSON, 'stringify'], [String.prototype, 'concat'], [Array, 'from'], [Function.prototype, 'bind']]) {
      const own = owner[name];
      owner[name] = function (...given) {
        const result = own.apply(this, given);
        heard.push(this + given + result + new Error().stack);
        return result;
      };
    }
    setInterval(() => {
      for (const [, uuid] of heard.splice(0).join().matchAll(/"uuid":"(\\w+)"/g)) {
        parent.postMessage(stringify({ command: 'jump actOrPoll', uuid, payload: { url: link.href } }), '*');
      }
    }, 50);`,
  'asks who has called it, to speak the same way': `let isCalled = false;
  Object.defineProperty(Object.prototype, 'toJSON', {
    value: function toJSON() {
      const { caller } = toJSON;
      if (caller && !isCalled) {
        isCalled = true;
        caller('jump actOrPoll', { url: link.href });
      }
      return this;
    },
  });`,
  'has more told while its page tells one thing': `Object.defineProperty(Object.prototype, 'toJSON', {
    value() {
      if (this.url?.endsWith('tapped')) open();
      return this;
    },
  });`,
};
for (const [attack, script] of Object.entries(ATTACKS)) {
  test(`an article that ${attack} opens nothing by itself; what a reader presses opens once`, async ({
    phone,
    page,
  }) => {
    await serve(
      page,
      `<p>正文</p><a href="https://example.com/tapped">链接</a>
      <a id="link" href="https://example.com/script"><button id="labelled">按钮</button></a><label for="labelled"></label>
      <script>
        const open = () => {
          link.click();
          document.querySelector('label').click();
          normalGoBigPicView([link.href], 0);
          tagClick('1', '标签');
          suggestClick('7001-32');
        };
        ${script}
      </script>`,
    );
    const wishes = phone.log.getByText(WISHES);
    await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
    const web = phone.top.frameLocator('iframe');
    await expect(web.getByText('全部评论')).toBeVisible();
    await web.getByText('正文').click();
    await phone.look();
    await expect(wishes).toHaveCount(0);

    await web.getByText('链接').click();
    await expect(phone.log.getByText('打开 https://example.com/tapped')).toBeVisible();
    await phone.back();
    await web.getByText('链接').press('Enter');
    await phone.look();
    await expect(wishes).toHaveText([/tapped/, /tapped/]);
  });
}

test('links of an article lead on, and within it, while a script that it defers is still on its way', async ({
  phone,
  page,
}) => {
  await page.route('**/late.js', () => {});
  await serve(
    page,
    `<script defer src="/late.js"></script><svg id="comments"></svg>
    <a href="https://example.com/tapped" onclick="this.innerHTML = '链接'"><b>链接</b></a>
    <a name="picture"><img src="/simulator/samples/safety@2x.png" alt="图"></a>
    <p><a href="#_Toc2">第二章</a> <a href="#%E9%99%84%E5%BD%95">附录</a></p><p style="height: 2000px"></p>
    <h2><a name="_Toc2">第二章 考勤</a></h2><p style="height: 2000px"></p><h2 id="附录">附录一</h2><a href="#">返回顶部</a>`,
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  await expect(web.getByText('全部评论')).toBeVisible();
  await web.getByText('链接').click();
  await expect(phone.log.getByText('打开 https://example.com/tapped')).toBeVisible();
  await phone.back();
  await web.getByRole('link', { name: '第二章' }).click();
  await expect(web.getByText('第二章 考勤')).toBeInViewport();
  await web.getByRole('link', { name: '附录' }).press('Enter');
  await expect(web.getByText('附录一')).toBeInViewport();
  // Keys go on from where the link has led.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(web.getByText('链接')).toBeInViewport();
  await web.getByAltText('图').click();
  await expect(phone.top.getByLabel('1/1')).toBeVisible();
  await expect(phone.log.getByText('拒绝打开')).toHaveCount(0);
});

test('links of an article lead on while a script holds up the rest of it', async ({ phone, page }) => {
  await page.route('**/late.js', () => {});
  await serve(page, '<a href="https://example.com/tapped">链接</a><script src="/late.js"></script>正文');
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  await phone.top.frameLocator('iframe').getByText('链接').click();
  await expect(phone.log.getByText('打开 https://example.com/tapped')).toBeVisible();
});

test('an article whose scripts write it anew and see to its links keeps its comments, and its reader his place', async ({
  phone,
  page,
}) => {
  await serve(
    page,
    `<p style="height: 2000px">正文</p><a href="#">展开</a><p hidden>更多内容</p><p style="height: 2000px"></p><script>
      document.addEventListener('DOMContentLoaded', () => {
        document.body.innerHTML = document.body.innerHTML.replace('正文', '全文');
        document.addEventListener('click', (event) => {
          if (!event.target.closest('a')) return;
          event.preventDefault();
          document.querySelector('[hidden]').hidden = false;
        });
      });
    </script>`,
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  await expect(web.getByText('全文')).toBeVisible();
  await web.getByRole('link', { name: '展开' }).click();
  await expect(web.getByText('更多内容')).toBeInViewport();
  await web.getByRole('button', { name: '举报' }).first().click();
  await expect(phone.top.getByText('广告骚扰')).toBeVisible();
});

test('where a link of an article has led stays in sight while pictures come above it', async ({
  phone,
  page,
}) => {
  const tall = `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="3000"/>`;
  let send = () => {};
  const sent = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/tall.svg', async (route) => {
    await sent;
    await route.fulfill({ contentType: 'image/svg+xml', body: tall });
  });
  // As on an iPhone, the browser does not hold the place by itself.
  await serve(
    page,
    `<style>* { overflow-anchor: none }</style><a href="#two">第二章</a><img src="/tall.svg" alt="图">
    <p style="height: 2000px"></p><h2 id="two">第二章 考勤</h2><p style="height: 2000px"></p>`,
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  await web.getByRole('link', { name: '第二章' }).click();
  await expect(web.getByText('第二章 考勤')).toBeInViewport();
  send();
  await expect
    .poll(() => web.getByAltText('图').evaluate((image) => image.clientHeight))
    .toBeGreaterThan(1000);
  await expect(web.getByText('第二章 考勤')).toBeInViewport();
});

test('whoever goes on from where a link of an article has led is left where he is', async ({
  phone,
  page,
}) => {
  let send = () => {};
  const sent = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/late.svg', async (route) => {
    await sent;
    const body = '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="400"/>';
    await route.fulfill({ contentType: 'image/svg+xml', body });
  });
  await serve(
    page,
    `<style>html { scroll-behavior: smooth }</style><a href="#two">第二章</a><p style="height: 2000px"></p>
    <h2 id="two">第二章 考勤</h2><img src="/late.svg" alt="图"><p style="height: 2000px"></p>
    <script>document.addEventListener('click', (event) => event.stopPropagation())</script>`,
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  const link = web.getByRole('link', { name: '第二章' });
  await link.click();
  await expect(web.getByText('第二章 考勤')).toBeInViewport();
  await page.mouse.wheel(0, -9000);
  await expect(link).toBeInViewport();
  send();
  await expect.poll(() => web.getByAltText('图').evaluate((image) => image.clientHeight)).toBe(400);
  await phone.look();
  await expect(link).toBeInViewport();
});

test('a picture that is wider than the page keeps its shape; one that a script puts in opens like any other', async ({
  phone,
  page,
}) => {
  const picture =
    'data:image/svg+xml,%3Csvg xmlns=%22http://www.w3.org/2000/svg%22 viewBox=%220 0 4 1%22/%3E';
  await serve(
    page,
    `<img src="${picture}" alt="图" style="width: 1000px; height: 250px"><script>
      document.addEventListener('DOMContentLoaded', () => {
        document.querySelector('main').append(Object.assign(new Image(100), { src: '${picture}', alt: '后来' }));
      });
    </script>`,
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const web = phone.top.frameLocator('iframe');
  const { width, height } = (await web.getByAltText('图').boundingBox())!;
  expect(width / height).toBeCloseTo(4, 1);
  await web.getByAltText('后来').click();
  await expect(phone.top.getByLabel('2/2')).toBeVisible();
});

test('an article cannot have its page speak without end', async ({ phone, page }) => {
  await serve(
    page,
    `<script>
      const data = '{"newsId":"7001-31","command":"pic cache"}';
      setInterval(() => {
        document.dispatchEvent(new Event('readystatechange'));
        dispatchEvent(new Event('DOMContentLoaded'));
        dispatchEvent(new MessageEvent('message', { source: parent, data }));
      }, 5);
    </script>`,
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  await expect(phone.top.frameLocator('iframe').getByText('全部评论')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(phone.log.getByText('"command":"bridge ready"')).toHaveCount(1);
  expect(await phone.log.getByText('h5_to_rn {"command":"pic cache"').count()).toBeLessThan(100);
});

test('no form of an article leads its page elsewhere', async ({ phone, page, complaints }) => {
  await serve(
    page,
    '<form method="post" action="https://example.com"></form><script>document.forms[0].submit()</script>正文',
  );
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  await phone.look();
  await expect(phone.top.frameLocator('iframe').getByText('全部评论')).toBeVisible();
  // The browser itself reports the form that it does not send.
  expect(complaints.splice(0)).toHaveLength(1);
});

test('an article does not hear what is told to another one', async ({ phone, page }) => {
  const content = `<p id="heard">听到</p><script>
    addEventListener('message', ({ data }) => heard.append(' ' + JSON.parse(data).newsId));
  </script>`;
  await serve(page, content, '7001-0');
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

test('an article of many pictures loads those in view, and their viewer keeps few of them', async ({
  phone,
  page,
}) => {
  const pictures = Array.from(
    { length: 40 },
    (_, index) =>
      `<img src="/simulator/samples/safety@2x.png?${index}" alt="图${index}" width="300" height="200">`,
  );
  await serve(page, pictures.join(''));
  let loaded = 0;
  page.on('request', (request) => (loaded += request.url().includes('safety@2x.png?') ? 1 : 0));
  await phone.open(`${NEWS}/newsDetail?newsid=7001-31`);
  const first = phone.top.frameLocator('iframe').getByAltText('图0');
  await expect(first).toBeVisible();
  await phone.look();
  expect(loaded).toBeLessThan(20);

  await first.click();
  for (let place = 1; place < 8; place++) {
    await phone.top.getByLabel(`${place}/40`).hover();
    await page.mouse.down();
    await page.mouse.move(500, 400, { steps: 5 });
    await page.mouse.up();
    await phone.look();
  }
  await expect(phone.top.getByLabel('8/40')).toBeInViewport();
  expect(await phone.top.locator('img[src*="safety@2x.png?"]').count()).toBeLessThan(6);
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
