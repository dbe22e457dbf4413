import { expect, test } from '@playwright/test';
import { USERS } from '../service/samples/users';
import type { Box } from './layOut';
import { sampleServices, type Question, type Reply } from './network';
import { textOf } from './NativeViews';
import { loadPage } from './startPage';

const [LAST, NEXT] = USERS.map(({ id }) => id);
const CHANGES = [{ userId: NEXT }, { signedIn: false }];
const FAILURE: Reply = { status: 500, text: '{}' };
const REFUSAL: Reply = { status: 401, text: '{}' };
/** It would lie over the tags of a library. */
const TIP_IS_SHOWN = ['channel_tag_filter_show_firsrt', '{}'] as const;

interface Own {
  /** Without its beginning. */
  page: string;
  presses?: readonly string[];
  /** What belongs to whoever uses the phone, as it is seen or read out. */
  shows: string;
  /** The service that knows it. What was pressed is no answer. */
  from?: string;
  /** What requests say of it. */
  asks?: string;
}

/** What each component shows of one person, or of that person's organisation. */
const OWN: Readonly<Record<string, Own>> = {
  'the messages of a channel': {
    page: 'tov.component.ele-channel/channelIndex?title=学习',
    shows: '《公文写作》有 3 份作业待交',
    from: '/channels/messages',
  },
  'the tag of a library': {
    page: 'tov.component.ele-channel/channel?channel_id=columns&title=两栏课程&isXUi=true',
    presses: ['管理', '安全'],
    shows: '安全',
    asks: 'safety',
  },
  'a subscription to tags of a channel': {
    page: 'tov.component.ele-channel/channel?channel_id=course&uiType=vodUi',
    presses: ['标签筛选', '安全'],
    shows: '取消订阅',
  },
  subscriptions: {
    page: 'tov.component.ele-subscription/index',
    shows: '共15组内容，所订阅标签组下有内容更新时，将会提示您。',
    from: '/mine/tag_subscribes',
  },
  'the own rank': {
    page: 'tov.component.ele-rank/index',
    shows: '获得学时276,超过59%的人',
    from: '/ranks/perrank',
  },
  'the news homes of an organisation': {
    page: 'tov.component.rnnews/newsHomePage',
    shows: '集团',
    from: '/custom-news-page-tab',
  },
  "an organisation's news of a topic": {
    page: 'tov.component.rnnews/newsTopic?topicId=t1',
    shows: '新版请假流程下周一启用',
    from: 'topic=t1',
    asks: 'scope_id=7001',
  },
  'a like': {
    page: 'tov.component.rnnews/newsDetail?newsid=7001-36',
    shows: '取消点赞',
    from: '/counters/',
  },
  'comments in an organisation': {
    page: 'tov.component.rnnews/newsDetail?newsid=7001-36',
    presses: ['查看评论'],
    shows: '写得真好！',
  },
  'the choice of news sections': {
    page: 'tov.component.rnnews/newsHomePage',
    presses: ['集团', '订阅', '栏目管理'],
    shows: '移除福州新闻',
  },
  'audit messages': {
    page: 'tov.component.rnnews/newsAuditPage',
    shows: '您的投稿“厂区见闻之3”已通过审核',
    from: '/audits?$count=true&size=3',
  },
  'the star of an app': {
    page: 'tov.component.app-market-biz/detail?id=a-602',
    shows: '收藏 (selected)',
    from: '/collection/v1/sources',
  },
  'the pinned messages of a conversation': {
    page: 'tov.component.groupstick-plugin/index?convid=1',
    shows: '大家好，周五下午三点在三楼会议室开安全例会，请提前十分钟签到。',
    from: '/sticks',
  },
  'the balance in the shop': {
    page: 'social.socialshop/index',
    shows: '¥12,480.50',
    from: '/balance',
  },
  'the cart of the shop': { page: 'social.socialshop/index', shows: '99+', from: '/cart/count' },
};

for (const [what, { page: address, presses = [], shows, from, asks = LAST }] of Object.entries(OWN)) {
  test(`${what}: gone with a log-in and a log-out, while services are slow, when they fail, and at the next visit`, async () => {
    const leaving = CHANGES.map(async (change) => {
      const stored = new Map([TIP_IS_SHOWN]);
      const { page, services } = open({ address, stored });
      await press(page, presses);
      await expect.poll(() => saidOn(page)).toContain(shows);
      await page.settled();

      services.hold = () => true;
      services.asked.length = 0;
      page.phone.change(change);
      await page.settled();
      expect(saidOn(page)).not.toContain(shows);
      services.answer(FAILURE);
      await page.settled();
      expect(saidOn(page)).not.toContain(shows);
      expect([...page.errors, ...page.warnings]).toEqual([]);

      const next = open({ address, stored, change, hold: () => true });
      await next.page.settled();
      next.services.answer(FAILURE);
      await next.page.settled();
      expect(saidOn(next.page)).not.toContain(shows);
      const asked = JSON.stringify([services.asked, next.services.asked]);
      for (const own of [LAST, asks]) expect(asked).not.toContain(own);
    });
    await Promise.all(leaving);
  });

  test(`${what}: there as before when the session is renewed, though services fail`, async () => {
    const { page, services } = open({ address, stored: new Map([TIP_IS_SHOWN]) });
    await press(page, presses);
    await expect.poll(() => saidOn(page)).toContain(shows);
    await page.settled();
    const [said, views] = [saidOn(page), viewsOn(page)];

    services.hold = () => true;
    page.phone.trigger('uc_on_login_success', '');
    await page.settled();
    services.answer(FAILURE);
    await page.settled();
    expect(saidOn(page)).toEqual(said);
    expect(viewsOn(page)).toEqual(views);
  });

  test(`${what}: comes by itself when a session that had run out is renewed`, async () => {
    const { page, services } = open({ address, stored: new Map([TIP_IS_SHOWN]), refuses: true });
    await page.settled();
    expect(saidOn(page)).not.toContain(shows);
    services.refuses = false;
    page.phone.trigger('uc_on_login_success', '');
    await press(page, presses);
    await expect.poll(() => saidOn(page)).toContain(shows);
  });

  if (!from) continue;
  test(`${what}: asked for anew in the name of the next user, and no late answer for the last one shows`, async () => {
    const { page, services } = open({ address, hold: ({ url }) => url.includes(from) });
    await expect.poll(() => services.held.length).toBeGreaterThan(0);
    await page.settled();
    const late = services.held.splice(0);
    page.phone.change({ userId: NEXT });
    await expect.poll(() => services.held.length).toBeGreaterThan(0);
    for (const { question, answer } of late) answer(await sampleServices(question));
    await page.settled();
    expect(saidOn(page)).not.toContain(shows);
  });
}

/** Opens a page whose services can be held up. */
function open({
  address,
  stored,
  change = { userId: LAST },
  hold = () => false,
  refuses = false,
}: {
  address: string;
  stored?: Map<string, string>;
  change?: (typeof CHANGES)[number];
  hold?: (question: Question) => boolean;
  refuses?: boolean;
}) {
  const held: { question: Question; answer: (reply: Reply) => void }[] = [];
  const services = {
    asked: [] as Question[],
    held,
    hold,
    refuses,
    /** Everything that waits. */
    answer: (reply: Reply) => held.splice(0).forEach((waiting) => waiting.answer(reply)),
  };
  const page = loadPage({
    on: 'android-393',
    address: `cmp://com.qz.${address}`,
    stored,
    services(question) {
      services.asked.push(question);
      if (services.refuses) return Promise.resolve(REFUSAL);
      if (!services.hold(question)) return sampleServices(question);
      return new Promise((answer) => held.push({ question, answer }));
    },
  });
  page.phone.change(change);
  page.start();
  return { page, services };
}

type Page = ReturnType<typeof loadPage>;

/** Presses the texts in turn, each time when nothing moves any more. */
async function press(page: Page, texts: readonly string[]) {
  for (const text of texts) {
    await page.settled();
    await page.views.press(text);
  }
}

/** What is seen, and what is read out beside it. */
function saidOn({ views }: Page): string[] {
  const said = ({ view, children }: Box): unknown[] => {
    const { accessibilityLabel: label, accessibilityState: state } = view.props;
    const isSelected = (state as { selected?: boolean } | undefined)?.selected;
    const own = view.name === 'RCTText' ? textOf(view) : undefined;
    return [own, isSelected ? `${String(label)} (selected)` : label, ...children.flatMap(said)];
  };
  return views.boxes.flatMap(said).filter((text) => typeof text === 'string');
}

/** The numbers of the views: one that is made anew has lost where its reader was, and what he has typed. */
function viewsOn({ views }: Page): number[] {
  const numbers = ({ view, children }: Box): number[] => [view.tag, ...children.flatMap(numbers)];
  return views.boxes.flatMap(numbers);
}
