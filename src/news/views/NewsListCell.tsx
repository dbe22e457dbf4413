import { memo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { keep } from '#/common/utils/storage';
import { format } from '#/common/utils/textTable';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { goPage } from '#/host/kitestack';
import * as FontSize from '#/skin/FontSize';
import { getCategoryTitle } from '../categoryTitles';
import { EventType } from '../constants/EventType';
import { PageName } from '../constants/PageName';
import { RouteName } from '../constants/RouteName';
import { emit, useEvent } from '../events';
import type { NewsNavigator, NewsRoute } from '../navigator';
import { pageAddressOf } from '../pageAddress';
import { isTopic, type NewsCategory, type NewsItem, type Scope } from '../records';
import hotPicture from '../res/hot.png';
import readPicture from '../res/read.png';
import { sendUsage } from '../sendUsage';
import { WIDE_PICTURE } from '../sizes';
import { texts } from '../texts';
import { formatDate, timeFormat } from '../timeTexts';
import { CommentIcon } from './CommentIcon';

/** Under it a page outside the navigator finds the list that it was opened from. */
const LIST_KEY = 'newsList';

/** All but the news itself belongs to the list and stays the same with each of its pages, else all rows draw again. */
export interface NewsListCellProps {
  rowData: NewsItem;
  navigator: NewsNavigator;
  /** Entries that stand for a topic are marked, and open it. Elsewhere they are news like all others. */
  needTopicIcon?: boolean;
  /** More readers than these make a news hot. */
  hotQuote?: number;
  /** Tells the list that one of its news was read. */
  hitsAdd?: (newsId: string) => void;
  /** Gives the list as it is when a row is tapped. */
  allNews?: () => readonly NewsItem[];
  sectionId?: string;
  sectionList?: readonly NewsCategory[];
  suggestCount?: number;
  bizContextId?: string;
  scopeParam?: Scope;
  /** Leaves out how often the news was read and commented. */
  shouldHideInteraction?: boolean;
  /** The host opens what is tapped, not the navigator. */
  isFromInsideContainer?: boolean;
}

/** The row of a news in all lists. */
export const NewsListCell = memo(function NewsListCell(props: NewsListCellProps) {
  const { rowData: news, shouldHideInteraction, hitsAdd, sectionList } = props;
  const { id, title, thumbnail, layout } = news;
  const [hits, setHits] = useHits(news);

  const open = () => {
    sendUsage('social_news_homepage_enternews_click', {
      newsType: getCategoryTitle(sectionList, news),
      newsTitle: title,
      newsPublishTime: formatDate(news.publish_time),
    });
    setHits(hits + 1);
    hitsAdd?.(id);
    emit(EventType.NEWSLIST_CELL_HIT_ADD, id, hits + 1);
    if (!props.isFromInsideContainer) props.navigator.push(routeOf(props));
    else void keep(LIST_KEY, props.allNews?.()).then(() => goPage(addressOf(props)));
  };

  if (layout !== 0 && layout !== 1 && layout !== 2) return null;
  const picture = (style: object) =>
    thumbnail ? <Image source={{ uri: thumbnail }} style={[styles.picture, style]} /> : null;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={open}>
      {layout === 0 ? picture(styles.left) : null}
      <View style={styles.column}>
        <QZText numberOfLines={2} style={styles.title}>
          {title}
        </QZText>
        {layout === 2 ? picture(styles.wide) : null}
        <View style={styles.panel}>
          <QZText numberOfLines={1} style={styles.time}>
            {timeFormat(news)}
          </QZText>
          {shouldHideInteraction ? null : <Interactions {...props} hits={hits} />}
        </View>
      </View>
      {layout === 1 ? picture(styles.right) : null}
    </TouchableOpacity>
  );
});

/** How often a news was read, as its list knows it and as other rows of the same news tell. */
function useHits(news: NewsItem) {
  const [known, setKnown] = useState({ news, hits: news.hits ?? 0 });
  if (known.news !== news) setKnown({ news, hits: news.hits ?? 0 });
  const setHits = (hits: number) => setKnown({ news, hits });
  useEvent('NEWSLIST_CELL_HIT_ADD', (newsId, hits) => {
    if (newsId === news.id) setHits(hits);
  });
  return [known.hits, setHits] as const;
}

function Interactions({
  rowData: news,
  needTopicIcon,
  hotQuote = Infinity,
  hits,
}: NewsListCellProps & { hits: number }) {
  const showsTopic = needTopicIcon && isTopic(news);
  const isHot = (news.hits ?? 0) > hotQuote;
  return (
    <>
      <CommentIcon newsId={news.id} isCommentSwitch={news.commentSwitch} />
      {showsTopic ? null : (
        <View accessibilityLabel={format(texts.accessible.readNum, hits)} style={styles.reads}>
          <Image source={readPicture} resizeMode="contain" style={styles.read} />
          <QZText style={styles.info}>{hits}</QZText>
        </View>
      )}
      {isHot ? (
        <Image source={hotPicture} accessibilityLabel={`,${texts.accessible.hotQuote}`} style={styles.hot} />
      ) : null}
      {showsTopic ? (
        <View style={styles.topic}>
          <QZText style={styles.topicText}>{texts.newsList.topic}</QZText>
        </View>
      ) : null}
    </>
  );
}

function routeOf(props: NewsListCellProps): NewsRoute {
  const { rowData: news, needTopicIcon, bizContextId, scopeParam, shouldHideInteraction } = props;
  const shared = { bizContextId, scopeParam, shouldHideInteraction };
  if (needTopicIcon && isTopic(news)) {
    const { topics: topicId = [], topic_flag } = news;
    const text = texts.navBarTitleList.newsTopic;
    return { routeName: RouteName.TopicList, text, passProps: { topicId, topic_flag, ...shared } };
  }
  const { hitsAdd, sectionId, suggestCount, hotQuote } = props;
  return {
    routeName: RouteName.NewsDetail,
    text: texts.navBarTitleList.newsDetail,
    passProps: {
      newsId: news.id,
      allNews: props.allNews?.(),
      suggestCount,
      hotQuote,
      hitsAdd,
      sectionId,
      commentSwitch: news.commentSwitch,
      ...shared,
    },
  };
}

function addressOf(props: NewsListCellProps): string {
  const { rowData: news, needTopicIcon, bizContextId, shouldHideInteraction } = props;
  const { scopeId, scopeType } = props.scopeParam ?? {};
  const shared = { bizContextId, scopeId, scopeType, shouldHideInteraction };
  if (needTopicIcon && isTopic(news)) {
    const { topics: topicId, topic_flag } = news;
    return pageAddressOf(PageName.NEWS_TOPIC, { topicId, topic_flag, ...shared });
  }
  const { suggestCount, hotQuote, sectionId } = props;
  return pageAddressOf(PageName.NEWS_DETAIL, {
    newsid: news.id,
    suggestCount,
    hotQuote,
    sectionId,
    commentSwitch: news.commentSwitch,
    ...shared,
    storageKey: LIST_KEY,
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 60, padding: 10, backgroundColor: StaticColor.COLOR7 },
  column: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: FontSize.CHARACTER13, lineHeight: 25 },
  picture: { backgroundColor: StaticColor.COLOR10 },
  left: { width: 70, height: 70, marginEnd: 10 },
  right: { width: 70, height: 70, marginStart: 10 },
  wide: { ...WIDE_PICTURE, marginTop: 6 },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 20,
    marginTop: 4,
  },
  time: { flex: 1, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  info: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  reads: { flexDirection: 'row', alignItems: 'center', marginStart: 10 },
  read: { width: 70 / 3, height: 15 },
  hot: { width: 20, height: 20, marginStart: 6 },
  topic: {
    marginStart: 10,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    backgroundColor: StaticColor.COLOR14,
  },
  topicText: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER6 },
});
