import { fakeHost } from '#/host/testing/fakeHost';
import { getInitialRoute, pageAddressOf } from './pageAddress';

type Params = Record<string, string>;

/** The route as "screen title", and its properties. */
function routeFor(page: string | undefined, params?: Params) {
  fakeHost({ PageUri: { _jol_page_name: page, _jol_page_param: params } });
  const { routeName, text, passProps } = getInitialRoute();
  return [`${routeName.replace(/.*\//, '')} ${text}`, passProps];
}

const HOME = { source: '', parent_category_id: '0' };

test.each<[string | undefined, Params | undefined, string, object | undefined]>([
  [undefined, undefined, 'NewsList 新闻', HOME],
  ['photoViewer', {}, 'NewsList 新闻', HOME],
  ['NewsDetail', { gid: '7' }, 'NewsList 新闻', HOME],
  ['toString', {}, 'NewsList 新闻', HOME],
  [
    'newsHomePage',
    { isFromInsideContainer: 'false', defaultSectionId: 'a2' },
    'NewsList 新闻',
    { ...HOME, isFromInsideContainer: 'false', defaultSectionId: 'a2' },
  ],
  [
    'newsHomePage',
    { source: '%E4%B8%93%E5%88%8A' },
    'OldNewsList 新闻',
    { source: '专刊', parent_category_id: '0', index: 0 },
  ],
  [
    'newsHomePage',
    { source: 's', gid: 'undefined', grade: '2' },
    'HonorList 新闻',
    { honorScopeID: 'undefined', grade: '2' },
  ],
  ['newsHomePageLocal', { gid: '7', grade: '1' }, 'HonorList 班级荣誉', { honorScopeID: '7', grade: '1' }],
  [
    'newsHomePageLocal',
    { gid: '7' },
    'NewsList 班级荣誉',
    { honorScopeID: '7', parent_category_id: '0', index: 0 },
  ],
  [
    'newsDetail',
    {
      newsid: '7',
      'tov-biz-type': 'b',
      suggestCount: '3',
      hotQuote: 'x',
      commentSwitch: 'TRUE',
      scopeId: 'undefined',
      scopeType: '1',
      shouldHideInteraction: 'true',
      storageKey: 'k',
    },
    'NewsDetail 新闻详情',
    {
      newsId: '7',
      bizType: 'b',
      suggestCount: 3,
      hotQuote: NaN,
      commentSwitch: false,
      scopeParam: { scopeType: '1' },
      shouldHideInteraction: true,
      storageKey: 'k',
    },
  ],
  [
    'newsDetail',
    { newsid: '7', hotQuote: 'undefined', commentSwitch: '' },
    'NewsDetail 新闻详情',
    { newsId: '7', scopeParam: {} },
  ],
  ['newsTopic', { topicid: '5' }, 'TopicList 专题', { topicId: ['5'], scopeParam: {} }],
  ['newsTopic', { topicId: 'undefined' }, 'TopicList 专题', { topicId: [undefined], scopeParam: {} }],
  ['newsTopic', {}, 'TopicList 专题', { topicId: [undefined], scopeParam: {} }],
  ['honor', { gid: '7' }, 'HonorList 班级荣誉', { honorScopeID: '2000', grade: 2 }],
  ['honorPost', {}, 'HonorPost 发布荣誉', { honorScopeID: '2000' }],
  ['newsAuditPage', {}, 'AuditList 审核消息', undefined],
  ['newsTagPage', { tagId: '42' }, 'NewsTagList 标签新闻', { tagId: '42' }],
])('the page %s with %j opens %s', (page, params, screen, passProps) => {
  expect(routeFor(page, params)).toEqual([screen, passProps]);
});

test('an address that the component writes brings back what went into it', () => {
  const address = pageAddressOf('newsTopic', {
    topicId: ['5', '6'],
    topic_flag: 1,
    bizContextId: undefined,
    shouldHideInteraction: false,
  });
  expect(address).toBe(
    'react://com.qz.tov.component.rnnews/newsTopic?topicId=5,6&topic_flag=1&bizContextId=undefined&shouldHideInteraction=false',
  );
  const params = Object.fromEntries(new URLSearchParams(address.split('?')[1]));
  expect(routeFor('newsTopic', params)[1]).toEqual({
    topicId: ['5', '6'],
    topic_flag: 1,
    scopeParam: {},
    shouldHideInteraction: false,
  });
});
