/*
 * Counts what release builds ask of a phone until their first content, then measures them in the browser. What
 * stands behind × is a multiple of what a bare page of the toolkit asks for, weighs or takes.
 */
import { availableParallelism, loadavg } from 'node:os';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { installMissing, run } from './install.mjs';
import { startPhone } from './measure/startPhone.mjs';

/**
 * Pages to measure, by their names in the simulator. `content` is a text that shows with the page's first content.
 * Where `card` names the function or class that draws the cards of a list, the list is scrolled.
 */
const PAGES = {
  单个频道: { content: '1. ', card: 'LearningCard' },
  我的订阅: { content: '5000. ' },
  全部学习: { content: '田野' },
  新闻首页: { content: '三号车间' },
  应用排行: { content: '视频会议' },
  置顶消息: { content: '林小满' },
  商城首页: { content: '文具' },
};

const PHONE = 'android-393';
const BARE = path.resolve('build/bundles/android/bare.js');

const OPENINGS = 15;
const SCROLLS = 3;
const CARDS = 1000;
// How far a list moves in a frame, and how long a frame lasts (ms).
const STEP = 100;
const FRAME = 1000 / 60;
// So many of a list's pages, at its start and at its end, tell what one costs there.
const SAMPLE = 10;

const median = (values) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];
const round = (value) => Number(value.toFixed(2));

/** What a phone is asked for on the second visit, beside the bare toolkit and the cheapest page that looks the same. */
async function countPage(address, { content }) {
  const visit = { on: PHONE, address, stored: new Map() };
  await countOpening(visit, content);
  const { parts, ...own } = await countOpening(visit, content);
  const ahead = await countOpening({ ...visit, ahead: true }, content);
  const bare = await countOpening({ ...visit, bundle: BARE }, '');
  const cheapest = await countOpening({ ...visit, bundle: BARE, props: { parts } }, content);
  return {
    ...own,
    'calls × bare': round(own.calls / bare.calls),
    'calls × cheapest': round(own.calls / cheapest.calls),
    'calls, loaded ahead': ahead.calls,
  };
}

async function measureOpening(phone, address, wanted) {
  // The next visits begin with what the first one has stored.
  await phone.open(address, wanted);
  await wait(2000);
  const runs = [];
  for (let run = 0; run < OPENINGS; run++) {
    const bare = await phone.open(address, {}, '/tools/bare.bundle');
    const own = await phone.open(address, wanted);
    runs.push({ own: own.time, bare: bare.time, size: own.size, times: own.size / bare.size });
  }
  const [{ size, times }] = runs;
  return {
    KB: Math.round(size / 1024),
    'KB ×': round(times),
    'first content (ms)': Math.round(median(runs.map(({ own }) => own))),
    'first content ×': round(median(runs.map(({ own, bare }) => own / bare))),
  };
}

async function measureList(phone, address, wanted) {
  const runs = [];
  for (let run = 0; run < SCROLLS; run++) {
    await phone.open(address, wanted);
    const list = await phone.list();
    let [dropped, moved] = [0, { drawn: 0 }];
    // A shorter list ends before.
    for (let frame = 0; frame < 3 * CARDS && moved.drawn < CARDS; frame++) {
      moved = await list.scroll(STEP);
      dropped += Math.floor(moved.time / FRAME);
    }
    runs.push({ dropped, redraws: moved.redrawn / moved.drawn });
  }

  await phone.open(address, wanted);
  const list = await phone.list();
  const costs = [];
  for (let more = await list.loadMore(); more.hasMore; more = await list.loadMore()) costs.push(more.time);
  return {
    'dropped frames': median(runs.map(({ dropped }) => dropped)),
    'redraws per card': round(median(runs.map(({ redraws }) => redraws))),
    'last page ÷ first': round(median(costs.slice(-SAMPLE)) / median(costs.slice(0, SAMPLE))),
  };
}

const isBusy = loadavg()[0] > availableParallelism() / 2;
await installMissing();
run('node', ['tools/bundle.mjs', '--quick']);
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const load = (file) => tsImport(file, import.meta.url);
const { default: config } = await load('../playwright.config.ts');
const { countOpening } = await load('../phone/countOpening.ts');
const { COMPONENTS } = await load('../simulator/phone/components.ts');
const { startSimulator } = await load('../simulator/server.ts');

const pages = COMPONENTS.flatMap(({ name, pages }) =>
  pages
    .filter(({ label }) => PAGES[label])
    .map(({ label, address }) => ({ title: `${name}, ${label}`, address, wanted: PAGES[label] })),
);

const counts = {};
for (const { title, address, wanted } of pages) counts[title] = await countPage(address, wanted);
console.table(counts);

const simulator = await startSimulator({ watch: false });
const browser = await chromium.launch({ channel: config.use.channel, ...config.use.launchOptions });
const phone = await startPhone(browser, simulator.address);
const readable = await startPhone(browser, simulator.address, { readable: true });

const times = {};
for (const { title, address, wanted } of pages) {
  console.error(`${title} …`);
  times[title] = {
    ...(await measureOpening(phone, address, wanted)),
    ...(wanted.card ? await measureList(readable, address, wanted) : {}),
  };
}
console.table(times);
if (isBusy)
  console.log('This machine was busy with other things, so the times of first contents say little.');
process.exit(0);
