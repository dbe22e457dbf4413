import { expect, test } from '@playwright/test';
import type { HostServices } from '../src/host/contract';
import { startPage, type Native } from './startPage';

/** Takes something away that a page asks its host for, by the name that the host's developer knows it by. */
const WITHOUT = {
  service: (name: string) => (native: Native) => {
    delete native.host.QzInstances[name as keyof HostServices];
  },
  operation: (name: string) => (native: Native) => {
    Reflect.deleteProperty(native.host.QzInstances.tov_uc ?? {}, name);
  },
  address: (name: string) => (native: Native) => {
    const service = native.host.QzInstances.tov_kitestack;
    if (!service) return;
    native.host.QzInstances.tov_kitestack = {
      ...service,
      getServiceConfig: (question, ok, fail) =>
        service.getServiceConfig(
          question,
          (text) => {
            const { [name]: _, ...others } = JSON.parse(text) as Record<string, string>;
            ok(JSON.stringify(others));
          },
          fail,
        ),
    };
  },
  module: (name: string) => (native: Native) => {
    native.modules[name] = null;
  },
};

/** What the first page of each component needs. */
const NEEDS: Readonly<Record<string, Readonly<Partial<Record<keyof typeof WITHOUT, readonly string[]>>>>> = {
  'com.qz.tov.component.ele-channel/channelIndex': {
    service: ['tov_kitestack'],
    address: ['echannel_new_host', 'econtent_host'],
    module: ['AppKeyModule'],
  },
  'com.qz.tov.component.ele-subscription/index': {
    service: ['tov_kitestack'],
    address: ['my_study_host', 'channel_host'],
    module: ['AppKeyModule'],
  },
  'com.qz.tov.component.ele-rank/index': {
    service: ['tov_kitestack', 'tov_uc'],
    address: ['erank_host'],
    module: ['AppKeyModule'],
  },
  'com.qz.tov.component.rnnews/newsHomePage': {
    service: ['tov_kitestack', 'tov_uc', 'tov_cs'],
    operation: ['getCurrentUser'],
    address: ['news_url'],
  },
  'com.qz.tov.component.app-market-biz/rank': {
    service: ['tov_kitestack'],
    address: ['app_market_host'],
  },
  'com.qz.tov.component.groupstick-plugin/index?convid=1': {
    service: ['tov_kitestack', 'tov_uc'],
    address: ['groupstick_host'],
  },
  'com.qz.social.socialshop/index': {
    service: ['tov_kitestack', 'tov_cs', 'tov_uc'],
    address: ['shop_host'],
  },
};

for (const [page, needs] of Object.entries(NEEDS)) {
  test(`${page}: the log names what the host lacks`, async () => {
    const lacks = Object.entries(needs).flatMap(([kind, names]) =>
      names.map((name) => ({ name, prepare: WITHOUT[kind as keyof typeof WITHOUT](name) })),
    );
    await Promise.all(
      lacks.map(async ({ name, prepare }) => {
        const { warnings, errors } = startPage({ on: 'android-393', address: `cmp://${page}`, prepare });
        await expect.poll(() => warnings.join('\n')).toContain(name);
        expect(errors).toEqual([]);
      }),
    );
  });
}
