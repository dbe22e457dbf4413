/*
 * Measures release builds in the browser and prints one table. What stands behind × is a multiple of what a bare
 * page of the toolkit weighs or takes.
 */
import { availableParallelism, loadavg } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import { installMissing } from './install.mjs';
import { startPhone } from './measure/startPhone.mjs';

/**
 * Pages to measure, by their names in the simulator; a component without any opens its first one. `content` is a
 * text that shows with the page's first content, else any text counts. Where `card` names the function or class
 * that draws the cards of a list, the list is scrolled.
 */
const PAGES = {
  单个频道: { content: '1. ', card: 'LearningCard' },
};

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

await installMissing();
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const load = (file) => tsImport(file, import.meta.url);
const { default: config } = await load('../playwright.config.ts');
const { COMPONENTS } = await load('../simulator/phone/components.ts');
const { startSimulator } = await load('../simulator/server.ts');

const isBusy = loadavg()[0] > availableParallelism() / 2;
const simulator = await startSimulator({ watch: false });
const browser = await chromium.launch({ channel: config.use.channel, ...config.use.launchOptions });
const phone = await startPhone(browser, simulator.address);
const readable = await startPhone(browser, simulator.address, { readable: true });

const table = {};
for (const { id, name, pages } of COMPONENTS) {
  if (id === 'gallery') continue;
  const named = pages.filter(({ label }) => PAGES[label]);
  for (const { label, address } of named.length > 0 ? named : pages.slice(0, 1)) {
    const title = `${name}, ${label}`;
    console.error(`${title} …`);
    const wanted = PAGES[label] ?? {};
    table[title] = {
      ...(await measureOpening(phone, address, wanted)),
      ...(wanted.card ? await measureList(readable, address, wanted) : {}),
    };
  }
}
console.table(table);
if (isBusy)
  console.log('This machine was busy with other things, so the times of first contents say little.');
process.exit(0);
