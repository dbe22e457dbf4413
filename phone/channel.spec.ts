import { expect, test } from '@playwright/test';
import type { Answer, Host } from '../src/host/contract';
import { startPage, type Native } from './startPage';

const ADDRESS = 'cmp://com.qz.tov.component.ele-channel/channelIndex?title=学习';
const CARD = '1. 安全生产基础：从识别风险到处理事故';
const MARKED_UP = '《公文写作》有 3 份作业待交';
const RETRY = '重试';
const LATE = 800;
const PHONES = ['android-393', 'ios-390'];

/** Hosts with which the page works, each in its own way. */
const WORKING: Readonly<Record<string, (native: Native) => void>> = {
  'answers at once': () => undefined,
  'answers late': answering((ok) => (text) => void setTimeout(ok, LATE, text)),
  'answers twice': answering((ok) => (text) => {
    ok(text);
    ok(text);
  }),
  'has no storage': ({ modules }) => {
    modules.RNAsyncStorage = null;
  },
};

const THROWING = new Proxy(
  {},
  {
    get: () => () => {
      throw new Error('The native side is not ready');
    },
  },
);

/** What hosts offer with which nothing works. */
const FAILING: Readonly<Record<string, Host['QzInstances']>> = {
  'no services': {},
  'services that throw': new Proxy({}, { get: () => THROWING }),
};

for (const on of PHONES) {
  for (const [way, prepare] of Object.entries(WORKING)) {
    test(`${on}: a channel shows its cards where the host ${way}`, async () => {
      const page = startPage({ on, address: ADDRESS, prepare });
      await expect.poll(() => page.views.texts).toContain(CARD);
      await page.settled();
      expect(page.errors).toEqual([]);
    });
  }

  test(`${on}: a channel shows the marked up texts of its messages`, async () => {
    const page = startPage({ on, address: ADDRESS });
    await expect.poll(() => page.views.texts).toContain(MARKED_UP);
  });

  test(`${on}: a channel shows its cards from the last visit while the services are silent`, async () => {
    const stored = new Map<string, string>();
    const last = startPage({ on, address: ADDRESS, stored });
    await expect.poll(() => last.views.texts).toContain(CARD);
    await last.settled();
    const page = startPage({
      on,
      address: ADDRESS,
      stored,
      prepare({ modules }) {
        modules.Networking = { sendRequest() {}, abortRequest() {}, addListener() {}, removeListeners() {} };
      },
    });
    await expect.poll(() => page.views.texts).toContain(CARD);
    expect(page.errors).toEqual([]);
  });

  for (const [offer, services] of Object.entries(FAILING)) {
    test(`${on}: a host with ${offer} gets a failure, and the cards by trying again later`, async () => {
      let recover = () => {};
      const page = startPage({
        on,
        address: ADDRESS,
        prepare({ host }) {
          const working = host.QzInstances;
          host.QzInstances = services;
          recover = () => {
            host.QzInstances = working;
          };
        },
      });
      await expect.poll(() => page.views.texts).toContain(RETRY);
      recover();
      await page.views.press(RETRY);
      await expect.poll(() => page.views.texts).toContain(CARD);
      expect(page.errors).toEqual([]);
    });
  }
}

/** Has what the host answers about its configuration reach the page in another way. */
function answering(change: (ok: Answer) => Answer) {
  return ({ host }: Native) => {
    const service = host.QzInstances.tov_kitestack;
    if (!service) return;
    host.QzInstances.tov_kitestack = {
      ...service,
      getServiceConfig: (question, ok, fail) => service.getServiceConfig(question, change(ok), fail),
      getComponentConfig: (question, ok, fail) => service.getComponentConfig(question, change(ok), fail),
      getLanguageType: (ok, fail) => service.getLanguageType(change(ok), fail),
    };
  };
}
