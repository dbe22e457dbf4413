import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Banner } from '#/common/views/widget/banner/Banner';
import { goPage } from '#/host/kitestack';
import { PageName } from '../constants/PageName';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator } from '../navigator';
import { pageAddressOf } from '../pageAddress';
import { isTopic, type NewsItem } from '../records';
import { sendUsage } from '../sendUsage';
import { BANNER_RATIO } from '../sizes';
import { texts } from '../texts';
import { formatDate } from '../timeTexts';

export interface CarouselProps {
  news: readonly NewsItem[];
  /** How long each picture shows, in seconds. */
  interval?: number;
  navigator: NewsNavigator;
  bizContextId?: string;
  /** The host opens what is tapped, not the navigator. */
  isFromInsideContainer: boolean;
  /** News that it opens leave out how often they were read and commented. */
  shouldHideInteraction?: boolean;
}

/** The news that a list shows by their pictures, with the number of the one in view. */
export const Carousel = memo(function Carousel({ news, interval = 2.5, ...opening }: CarouselProps) {
  const [index, setIndex] = useState(0);
  const banners = news.map(({ title, carousel }) => ({ title, image: { uri: carousel } }));
  return (
    <View>
      <Banner
        banners={banners}
        whRatio={BANNER_RATIO}
        interval={interval}
        showsTitle
        titleEnd={70}
        accessibilityLabel={texts.accessible.banner}
        onChange={setIndex}
        onPress={(pressed) => {
          const item = news[pressed];
          if (item) open(item, opening);
        }}
      />
      <View style={styles.place}>
        <QZText style={styles.page}>
          {index + 1}
          <QZText style={styles.total}>{`/${news.length}`}</QZText>
        </QZText>
      </View>
    </View>
  );
});

function open(news: NewsItem, how: Omit<CarouselProps, 'news' | 'interval'>) {
  const { id, title, carousel, topics: topicId = [], topic_flag, publish_time: publishTime } = news;
  const { navigator, bizContextId, isFromInsideContainer, shouldHideInteraction } = how;
  const hiding = shouldHideInteraction && { shouldHideInteraction };
  sendUsage('social_news_homepage_banner_click', {
    bannerUrl: carousel,
    bannerTitle: title,
    bannerPublishTime: formatDate(publishTime),
  });
  const { newsDetail, newsTopic } = texts.navBarTitleList;
  if (isFromInsideContainer) {
    goPage(
      isTopic(news)
        ? pageAddressOf(PageName.NEWS_TOPIC, { topicId, topic_flag, bizContextId, publishTime, ...hiding })
        : pageAddressOf(PageName.NEWS_DETAIL, { newsid: id, bizContextId, publishTime, ...hiding }),
    );
  } else if (isTopic(news)) {
    const passProps = { topicId, topic_flag, bizContextId, shouldHideInteraction };
    navigator.push({ routeName: RouteName.TopicList, text: newsTopic, passProps });
  } else {
    const passProps = { newsId: id, bizContextId, publishTime, shouldHideInteraction };
    navigator.push({ routeName: RouteName.NewsDetail, text: newsDetail, passProps });
  }
}

const styles = StyleSheet.create({
  place: { position: 'absolute', end: 3, bottom: 3, pointerEvents: 'none' },
  page: { color: StaticColor.COLOR7, fontSize: 25, fontWeight: 'bold' },
  total: { color: StaticColor.COLOR7, fontSize: 14 },
});
