import { expect, test } from '@playwright/test';
import type { Services } from './network';
import { startPage, type Native, type PageOptions } from './startPage';

/** How services fail, and what the log says of it. What they answer is not for the log. */
const FAULTS: Readonly<Record<string, Services>> = {
  'No answer': () => Promise.reject(new Error('Secret')),
  'Answered 500': () => Promise.resolve({ status: 500, text: '{"message":"Secret"}' }),
  'Answered 401': () => Promise.resolve({ status: 401, text: '{"code":"UC/AUTH_INVALID_TOKEN"}' }),
  // The log-in page of a public network.
  'Answered 200': () => Promise.resolve({ status: 200, text: '<html>Secret</html>' }),
};

interface Asks {
  /** The first service that the page asks, and what of it. */
  first: string;
  /** Whether it asks for anything in the user's name. */
  isSigned?: boolean;
}

const PAGES: Readonly<Record<string, Asks>> = {
  'tov.component.ele-channel/channelIndex': {
    first: 'GET echannel_new_host/elearning-channel-gateway/v1/app/channels',
  },
  'tov.component.ele-subscription/index': { first: 'GET my_study_host/v1/mine/tag_subscribes' },
  'tov.component.ele-rank/index': { first: 'GET erank_host/v1/app_config', isSigned: true },
  'tov.component.rnnews/newsHomePage': {
    first: 'GET mypage_url/views/filter/custom-news-page-tab',
    isSigned: true,
  },
  'tov.component.app-market-biz/detail?id=a-601': {
    first: 'GET app_market_host/v3/projects',
    isSigned: true,
  },
  'tov.component.groupstick-plugin/index?convid=1': {
    first: 'GET groupstick_host/v1/conversations/1/sticks',
    isSigned: true,
  },
  'social.socialshop/index': { first: 'GET shop_host/v1/ads', isSigned: true },
};

for (const [page, { first, isSigned }] of Object.entries(PAGES)) {
  const log = async (how: Partial<PageOptions>) => {
    const opened = startPage({ on: 'android-393', address: `cmp://com.qz.${page}`, ...how });
    await opened.settled();
    expect([...opened.errors, ...opened.warnings]).toEqual([]);
    // No more than an address without its query, and the reason.
    for (const note of opened.notes) expect(note).toMatch(/^[\w ]+ http:[\w./-]+: Error: [\w ]+$/);
    expect(opened.notes.join()).not.toContain('Secret');
    return opened.notes;
  };

  test(`${page}: the log says once which service has failed, and nothing that is secret`, async () => {
    const failing = Object.entries(FAULTS).map(async ([reason, services]) => {
      const notes = await log({ services });
      expect(notes).toContain(`${first.replace(' ', ' http://phone/service/')}: Error: ${reason}`);
      expect(notes).toEqual([...new Set(notes)]);
    });
    await Promise.all(failing);
  });

  if (!isSigned) continue;
  test(`${page}: the log says that the host refuses to sign`, async () => {
    const refused = /^The host does not sign .*: Error: Expired$/;
    expect(await log({ prepare: refuseToSign })).toContainEqual(expect.stringMatching(refused));
  });
}

function refuseToSign({ host }: Native) {
  const service = host.QzInstances.tov_uc;
  if (!service) return;
  host.QzInstances.tov_uc = {
    ...service,
    getMACContent: (_question, _ok, fail) => fail?.('{"message":"Expired"}'),
  };
}
