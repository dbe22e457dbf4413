import type { ComponentProps } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { readStored } from '#/common/utils/storage';
import { fakeHost, openedPages } from '#/host/testing/fakeHost';
import { RouteName } from '../constants/RouteName';
import { configureStore } from '../store/configureStore';
import { NewsListCell } from './NewsListCell';

type Props = ComponentProps<typeof NewsListCell>;

const NEWS = {
  id: '7',
  title: '安全生产一千天',
  layout: 0,
  hits: 50,
  topic_flag: -1,
  publish_time: 0,
  categories: ['c'],
};
const TOPIC = { ...NEWS, topic_flag: 2, topics: ['5', '6'] };
const push = jest.fn();
const trigger = jest.fn();
const route = { routeName: RouteName.AuditList } as const;
const navigator = { push, pop() {}, changePage() {}, navigationState: { key: 'k' }, route };

const rows = (...all: Partial<Props>[]) => (
  <Provider store={configureStore()}>
    {all.map((props, index) => (
      <NewsListCell key={index} rowData={NEWS} navigator={navigator} {...props} />
    ))}
  </Provider>
);
const tap = (index = 0) => fireEvent.press(screen.getAllByRole('button')[index]);
const reads = () =>
  screen.getAllByLabelText(/次阅读$/).map(({ props }) => parseInt(props.accessibilityLabel));

beforeEach(() => {
  push.mockClear();
  fakeHost({ Analytics: { trigger } });
});

test('a tap counts a read on every row of the same news, tells the list, and opens the news with the list of now', () => {
  const hitsAdd = jest.fn();
  const sectionList = [{ id: 'c', name: '要闻', parent_category_id: '0' }];
  const other = { ...NEWS, id: '8', hits: undefined };
  render(rows({ hitsAdd, sectionList, allNews: () => [other] }, {}, { rowData: other }));
  tap();
  expect(reads()).toEqual([51, 51, 0]);
  expect(hitsAdd).toHaveBeenCalledWith('7');
  expect(push.mock.lastCall[0]).toMatchObject({
    routeName: RouteName.NewsDetail,
    text: '新闻详情',
    passProps: { newsId: '7', allNews: [other] },
  });
  expect(trigger).toHaveBeenCalledWith(
    'social_news_homepage_enternews_click',
    expect.objectContaining({ newsType: '要闻', newsTitle: '安全生产一千天' }),
  );
  screen.rerender(rows({}, { rowData: { ...NEWS, hits: 60 } }));
  expect(reads()).toEqual([51, 60]);
});

test('a topic is marked and opens as one only where the list says so', () => {
  render(rows({ rowData: TOPIC, needTopicIcon: true }));
  expect([screen.queryByText('专题'), screen.queryByLabelText(/次阅读/)]).toEqual([expect.anything(), null]);
  tap();
  expect(push.mock.lastCall[0]).toMatchObject({
    routeName: RouteName.TopicList,
    passProps: { topicId: ['5', '6'] },
  });

  screen.rerender(rows({ rowData: TOPIC }));
  expect(screen.queryByText('专题')).toBeNull();
  expect(reads()).toEqual([51]);
  tap();
  expect(push.mock.lastCall[0]).toMatchObject({ routeName: RouteName.NewsDetail });
});

test('inside a container the host opens what is tapped, with the list in the storage', async () => {
  fakeHost();
  const inside = { isFromInsideContainer: true, allNews: () => [NEWS], hotQuote: 50 };
  render(rows(inside, { ...inside, rowData: TOPIC, needTopicIcon: true, scopeParam: { scopeId: '1' } }));
  tap(0);
  tap(1);
  await act(async () => expect(await readStored('newsList')).toEqual([NEWS]));
  const home = 'react://com.qz.tov.component.rnnews/';
  expect(openedPages()).toEqual([
    `${home}newsDetail?newsid=7&suggestCount=undefined&hotQuote=50&sectionId=undefined&commentSwitch=undefined` +
      '&bizContextId=undefined&scopeId=undefined&scopeType=undefined&shouldHideInteraction=undefined&storageKey=newsList',
    `${home}newsTopic?topicId=5,6&topic_flag=2&bizContextId=undefined&scopeId=1&scopeType=undefined` +
      '&shouldHideInteraction=undefined',
  ]);
  expect(push).not.toHaveBeenCalled();
});

test.each([
  ['as many readers as the limit', { hotQuote: 50 }, false],
  ['more readers than the limit', { hotQuote: 49 }, true],
  ['no limit', {}, false],
  ['no figures', { hotQuote: 49, shouldHideInteraction: true }, false],
])('a row with %s is hot: %j %s', (_name, props, isHot) => {
  render(rows(props));
  expect(screen.queryByLabelText(',热门') !== null).toBe(isHot);
});

test('a form that the app does not know shows nothing', () => {
  render(rows({ rowData: { ...NEWS, layout: undefined } }));
  expect(screen.toJSON()).toBeNull();
});
