import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { PhotoArticleNewsDetail } from '../article/PhotoArticleNewsDetail';
import { CollectItem } from '../collect/CollectItem';
import { CollectLoading } from '../collect/CollectLoading';
import type { CommentInputHandle } from '../comment/useCommentText';
import { RouteName } from '../constants/RouteName';
import { useEvent } from '../events';
import { InteractionBar } from '../interaction/InteractionBar';
import type { PassProps, ScreenProps } from '../navigator';
import { texts } from '../texts';
import { LoadingView } from '../views/LoadingView';
import { NewsListEmptyCell } from '../views/NewsListEmptyCell';
import { ChangePageButtonBar } from './ChangePageButtonBar';
import { HtmlNews } from './HtmlNews';
import { PhotosNewsDetail } from './PhotosNewsDetail';
import { sendNewsUsage } from './sendNewsUsage';
import { useCommentSending } from './useCommentSending';
import { useNewsLoading } from './useNewsLoading';

/** One news, whatever its kind, with what leads to the next one and what people do with it. */
export function NewsDetail(props: ScreenProps<'NewsDetail'>) {
  const { newsId = '', navigator, shouldHideInteraction } = props;
  const { opened, around, commentSwitch, retry } = useNewsLoading(props);
  const [isReady, setReady] = useState(false);
  const bar = useRef<CommentInputHandle>(null);

  const data = opened?.data;
  // Once there it stays: somebody may be writing when the news loads anew for the next user.
  const [hasBar, setHasBar] = useState(false);
  if (around && data && !hasBar) setHasBar(true);

  const { bizContextId, allNews = [], sectionList = [], fontSizeSetting = 1 } = around ?? {};
  const parentObjectId = data?.categories?.[0] ?? '';
  const listed = allNews.find(({ id }) => id === newsId);
  const { handleSendComment, detailInputStateChange } = useCommentSending({
    newsId,
    bizContextId,
    parentObjectId,
    bar,
    reportUse: () => listed && sendNewsUsage('social_news_detailspage_publish_click', listed, sectionList),
  });

  const leave = useEffectEvent(() => {
    const news = listed ?? (data && { ...data, publish_time: props.publishTime });
    if (news) sendNewsUsage('social_news_detailspage_return_click', news, sectionList);
  });
  useEffect(() => () => leave(), []);

  // The buttons to other news come after this one: above an empty page they would only jump.
  useEvent(data?.newsType === '1' ? 'ARTICLE_DETAIL_READY' : 'INTERACTION_BAR_READY', (id) => {
    if (id === newsId) setReady(true);
  });

  const changeNews = (otherId: string) => {
    const { suggestCount, hotQuote, hitsAdd, sectionId } = props;
    const passed = {
      allNews,
      suggestCount,
      hotQuote,
      hitsAdd,
      sectionId,
      bizContextId,
      shouldHideInteraction,
    };
    navigator.changePage({
      routeName: RouteName.NewsDetail,
      text: texts.navBarTitleList.newsDetail,
      passProps: { newsId: otherId, ...passed },
    });
  };

  const renderNewsDetail = () => {
    if (!around || !opened || opened.mode === 'LOADING') return <LoadingView />;
    if (opened.mode === 'ERROR') return <NewsListEmptyCell hasError onRetry={retry} />;
    switch (data?.newsType) {
      case '1':
        return (
          <PhotoArticleNewsDetail
            newsId={newsId}
            photoArticleNewsDetail={data}
            navigator={navigator}
            bizContextId={bizContextId}
            scope={opened?.scope}
            allNews={allNews}
            sectionList={sectionList}
            suggestCount={props.suggestCount}
            hotQuote={props.hotQuote}
            commentSwitch={commentSwitch}
            parentObjectId={parentObjectId}
            fontSizeSetting={fontSizeSetting}
            shouldHideInteraction={shouldHideInteraction}
            changeNews={changeNews}
          />
        );
      case '2':
        return (
          <PhotosNewsDetail photoInfos={data.photoInfos} navigator={navigator} bizContextId={bizContextId} />
        );
      case '3':
        return <HtmlNews link={data.instance.link} />;
      default:
        return null;
    }
  };

  return (
    <View style={styles.page}>
      <View style={styles.news}>{renderNewsDetail()}</View>
      {data && isReady && allNews.length > 0 ? (
        <ChangePageButtonBar {...{ newsId, allNews, sectionList, fontSizeSetting, changeNews }} />
      ) : null}
      {hasBar ? (
        <View style={data ? null : styles.hidden}>
          <InteractionBar
            ref={bar}
            {...{ newsId, navigator, bizContextId, commentSwitch, parentObjectId, shouldHideInteraction }}
            handleSendComment={handleSendComment}
            detailInputStateChange={detailInputStateChange}
          />
        </View>
      ) : null}
      <CollectLoading newsId={newsId} />
    </View>
  );
}

NewsDetail.renderHeaderRight = ({ newsId = '' }: PassProps['NewsDetail']) => (
  <CollectItem key={newsId} newsId={newsId} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  news: { flex: 1 },
  hidden: { display: 'none' },
});
