import mapValues from 'lodash/mapValues';
import { decodeText } from '#/common/utils/decode';
import { pageParams, pageUri } from '#/host/pageUri';
import { COMPONENT_ID } from './constants/COMPONENT_ID';
import { PageName } from './constants/PageName';
import { RouteName } from './constants/RouteName';
import type { NewsRoute } from './navigator';
import { texts } from './texts';

/* The component's own page addresses: what the first screen takes from one, and how one is written. */

type Params = Readonly<Record<string, string | undefined>>;

const titles = texts.navBarTitleList;

/** Addresses have the word "undefined" for what their writer did not know. */
const given = (value: string | undefined) => (value && value !== 'undefined' ? value : undefined);
const numberIn = (value: string | undefined) => (given(value) ? Number(value) : undefined);
const flagIn = (value: string | undefined) => (given(value) ? value === 'true' : undefined);

const shared = ({ bizContextId, scopeId, scopeType, shouldHideInteraction }: Params) => ({
  bizContextId: given(bizContextId),
  scopeParam: { scopeId: given(scopeId), scopeType: given(scopeType) },
  shouldHideInteraction: flagIn(shouldHideInteraction),
});

/** The honours of a class, where the address names one. */
function honorsOf({ gid, grade }: Params, text: string): NewsRoute | undefined {
  if (!gid || !grade) return undefined;
  return { routeName: RouteName.HonorList, text, passProps: { honorScopeID: gid, grade } };
}

function homePage(params: Params): NewsRoute {
  const { source = '', isFromInsideContainer, defaultSectionId } = params;
  const honors = honorsOf(params, titles.newsList);
  if (honors) return honors;
  if (source) {
    const passProps = { source, parent_category_id: '0', index: 0 };
    return { routeName: RouteName.OldNewsList, text: titles.newsList, passProps };
  }
  const passProps = { source, parent_category_id: '0', isFromInsideContainer, defaultSectionId };
  return { routeName: RouteName.NewsList, text: titles.mainPage, passProps };
}

const ROUTES: Readonly<Record<string, (params: Params) => NewsRoute>> = {
  [PageName.NEWS_HOME_PAGE]: homePage,
  [PageName.NEWS_HOME_PAGE_LOCAL]: (params) =>
    honorsOf(params, titles.honorList) ?? {
      routeName: RouteName.NewsList,
      text: titles.honorList,
      passProps: {
        honorScopeID: params.gid,
        grade: params.grade,
        parent_category_id: '0',
        index: 0,
      },
    },
  [PageName.NEWS_DETAIL]: (params) => ({
    routeName: RouteName.NewsDetail,
    text: titles.newsDetail,
    passProps: {
      ...shared(params),
      newsId: params.newsid,
      bizType: params['tov-biz-type'],
      suggestCount: numberIn(params.suggestCount),
      hotQuote: numberIn(params.hotQuote),
      sectionId: given(params.sectionId),
      commentSwitch: flagIn(params.commentSwitch),
      storageKey: given(params.storageKey),
    },
  }),
  [PageName.NEWS_TOPIC]: (params) => ({
    routeName: RouteName.TopicList,
    text: titles.newsTopic,
    passProps: {
      ...shared(params),
      topicId: (given(params.topicId) ?? given(params.topicid))?.split(',') ?? [undefined],
      topic_flag: numberIn(params.topic_flag),
    },
  }),
  [PageName.NEWS_HONOR]: () => ({
    routeName: RouteName.HonorList,
    text: titles.honorList,
    passProps: { honorScopeID: '2000', grade: 2 },
  }),
  [PageName.NEWS_HONOR_POST]: () => ({
    routeName: RouteName.HonorPost,
    text: titles.honorPost,
    passProps: { honorScopeID: '2000' },
  }),
  [PageName.NEWS_AUDIT_PAGE]: () => ({ routeName: RouteName.AuditList, text: titles.auditList }),
  [PageName.NEWS_TAG_PAGE]: (params) => ({
    routeName: RouteName.NewsTagList,
    text: titles.newsTagList,
    passProps: {
      tagId: given(params.tagId),
      scopeId: given(params.scopeId),
      scopeType: given(params.scopeType),
      bizContextId: given(params.bizContextId),
    },
  }),
};

/** The screen that the page request asks for. A page that the component does not know is the news home. */
export function getInitialRoute(): NewsRoute {
  const { _jol_page_name: name = '' } = pageUri();
  const routeOf = Object.hasOwn(ROUTES, name) ? ROUTES[name] : undefined;
  return (routeOf ?? homePage)(mapValues(pageParams(), (value) => value && decodeText(value)));
}

/** The address by which the host opens a page of the component outside its navigator. */
export function pageAddressOf(
  page: (typeof PageName)[keyof typeof PageName],
  params: Readonly<Record<string, string | number | boolean | readonly string[] | undefined>>,
): string {
  const query = Object.entries(params).map(([name, value]) => `${name}=${String(value)}`);
  return `react://${COMPONENT_ID}/${page}?${query.join('&')}`;
}
