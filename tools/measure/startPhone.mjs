import { fileURLToPath } from 'node:url';

const WATCH = fileURLToPath(new URL('watchFrame.js', import.meta.url));
// How long a list may take to bring its next page (ms).
const PATIENCE = 5000;

/** The simulator in a browser, with release builds of its pages. Readable ones keep the names in their code. */
export async function startPhone(browser, address, { readable = false } = {}) {
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
  let standIn;
  // With a route of the page's own the browser would load a picture anew for each card, which no phone does.
  const session = await page.context().newCDPSession(page);
  session.on('Fetch.requestPaused', ({ requestId, request }) => {
    const url = new URL(standIn ?? request.url, address);
    url.search = `?platform=web&dev=false&minify=${!readable}`;
    void session.send('Fetch.continueRequest', { requestId, url: url.href });
  });
  await session.send('Fetch.enable', { patterns: [{ urlPattern: '*/components/*.bundle*' }] });
  await page.addInitScript({ path: WATCH });
  await page.goto(address);
  await page.locator('.home').waitFor();

  // Counts what the page itself works, however busy the machine is with other things.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  async function workTime() {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration').value;
  }

  return {
    /** Opens a page, with another bundle in place of its own if one is given, and waits for its first content. */
    open(pageAddress, wanted, bundle) {
      standIn = bundle;
      return page.evaluate(openPage, [pageAddress, wanted]);
    },

    /** Moves the list of the open page. Tells what that took (ms), and how many cards were drawn, and drawn again. */
    async list() {
      const list = await page.frames().at(-1).evaluateHandle(findList);
      const move = async (how, by) => {
        const before = await workTime();
        const told = await list.evaluate(how, by);
        return { ...told, time: (await workTime()) - before };
      };
      return { scroll: (by) => move(scroll, by), loadMore: () => move(loadMore, PATIENCE) };
    },
  };
}

/* The rest runs in the browser. */

async function openPage([address, wanted]) {
  const { phone } = window.simulator;
  for (const { id } of phone.snapshot().pages) phone.close(id);
  await new Promise(requestAnimationFrame);
  return new Promise((tell) => {
    window.wanted = { ...wanted, tell };
    phone.open(address);
  });
}

async function findList() {
  const isLong = (box) => getComputedStyle(box).overflowY === 'auto' && box.scrollHeight > box.clientHeight;
  const find = () => [...document.querySelectorAll('div')].findLast(isLong);
  // The first content may stand alone for a moment.
  while (!find()) await new Promise(requestAnimationFrame);
  return find();
}

async function scroll(list, by) {
  list.scrollTop += by;
  await new Promise(requestAnimationFrame);
  await new Promise((drawn) => setTimeout(drawn));
  return window.cards;
}

async function loadMore(list, patience) {
  const height = list.scrollHeight;
  const end = Date.now() + patience;
  list.scrollTop = height;
  while (list.scrollHeight <= height && Date.now() < end) await new Promise(requestAnimationFrame);
  return { hasMore: list.scrollHeight > height };
}
