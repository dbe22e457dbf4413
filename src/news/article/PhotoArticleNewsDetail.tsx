import { useMemo, useRef, useState } from 'react';
import { AppState, Linking } from 'react-native';
import { useStore } from 'react-redux';
import { createTapGuard } from '#/common/utils/createTapGuard';
import { DebugLog } from '#/common/utils/DebugLog';
import { isSafeAddress } from '#/common/utils/isSafeAddress';
import { addQueryParams } from '#/common/utils/requestPath';
import { goPage } from '#/host/kitestack';
import { ReportActionSheet, type ReportActionSheetHandle } from '../comment/ReportActionSheet';
import { EventType } from '../constants/EventType';
import { RouteName } from '../constants/RouteName';
import type { NewsDetailData } from '../detail/newsDetailData';
import { openAttachment } from '../detail/openAttachment';
import { sendNewsUsage } from '../detail/sendNewsUsage';
import { emit, useEvent } from '../events';
import type { NewsNavigator } from '../navigator';
import type { NewsCategory, NewsItem, Scope } from '../records';
import { requestComments, requestCommentsIfNeed } from '../store/commentActions';
import { useNewsDispatch, useNewsSelector, type NewsState } from '../store/configureStore';
import { useComments } from '../store/useComments';
import { texts } from '../texts';
import type { ArticleContent } from './articleDocument';
import type { PageMessage } from './articleMessages';
import { ArticleView } from './ArticleView';
import { suggestionsFor } from './suggestions';

const MOST_COMMENTS = 5;

/** What a tap opens needs a moment to show. A second one on the way there would count twice. */
const isTooSoon = createTapGuard(600);

/** Numbers and mail addresses, for the phone's own apps. Those neither call nor send anything unasked. */
const CONTACT = /^(tel|mailto):/i;

export interface PhotoArticleNewsDetailProps {
  newsId: string;
  photoArticleNewsDetail: Extract<NewsDetailData, { newsType: '1' }>;
  navigator: NewsNavigator;
  bizContextId: string | undefined;
  scope: Scope | undefined;
  /** The list that the news was opened from. */
  allNews: readonly NewsItem[];
  sectionList: readonly NewsCategory[];
  suggestCount?: number;
  hotQuote?: number;
  commentSwitch: boolean | undefined;
  parentObjectId: string;
  fontSizeSetting: number;
  shouldHideInteraction?: boolean;
  /** Shows another news in the place of this one. */
  changeNews: (newsId: string) => void;
}

/** An article with its first comments. What is tapped in its page opens in the app. */
export function PhotoArticleNewsDetail(props: PhotoArticleNewsDetailProps) {
  const { newsId, navigator, bizContextId, shouldHideInteraction } = props;
  const dispatch = useNewsDispatch();
  const content = useContent(props);
  const baseURL = useNewsSelector(({ config }) => config.imageBaseURL);
  const commentCount = useNewsSelector(({ count }) => count[newsId]?.data?.comment ?? 0);
  const held = useComments(newsId);
  const comments = useMemo(() => held.slice(0, MOST_COMMENTS), [held]);
  const report = useRef<ReportActionSheetHandle>(null);

  const logError = (error: unknown) => DebugLog.log('requestComments error %o', error);
  const start = () => {
    emit(EventType.ARTICLE_DETAIL_READY, newsId);
    dispatch(requestComments(newsId, true, true, bizContextId)).catch(logError);
  };
  // The article stays as it is. Its comments may have been refused to a guest, or as the session had run out.
  useEvent('LOGIN_STATE_CHANGE', () => {
    dispatch(requestCommentsIfNeed(newsId, bizContextId)).catch(logError);
  });

  const isOnTop = useRef(true);
  useEvent('NAVIGATOR_ROUTE_ON_FOCUS', (key) => {
    isOnTop.current = key === navigator.navigationState.key;
  });

  const open = ({ command, payload = {} }: PageMessage) => {
    // Nobody taps an article below another page. Below a page of the host, Android calls the app's state "background".
    if (!isOnTop.current || AppState.currentState === 'background' || isTooSoon()) return;
    const { navBarTitleList: titles } = texts;
    switch (command) {
      case 'view bigPic': {
        const { urls = [], selected: index = 0 } = payload;
        // A viewer without pictures would have nothing to tap that leads back.
        if (urls.length === 0) return;
        return navigator.push({ routeName: RouteName.PhotoViewer, passProps: { urls, index, bizContextId } });
      }
      case 'jump actOrPoll': {
        const url = payload.url?.trim() ?? '';
        // An iPhone makes a link of each phone number that it finds in a page.
        if (CONTACT.test(url)) {
          return void Linking.openURL(url).catch((error: unknown) => DebugLog.log('contact error %o', error));
        }
        if (!isSafeAddress(url)) return;
        return void goPage(bizContextId ? addQueryParams(url, 'bizContextId', bizContextId) : url);
      }
      case 'open file': {
        const { dentryId: dentry_id = '', name } = payload;
        return openAttachment(navigator, { dentry_id, name }, bizContextId);
      }
      case 'onclick tag': {
        const { tagId, tagName: toolbarTitle } = payload;
        const passProps = { tagId, toolbarTitle, bizContextId, shouldHideInteraction, ...props.scope };
        if (tagId) navigator.push({ routeName: RouteName.NewsTagList, text: titles.newsTagList, passProps });
        return;
      }
      case 'onclick suggest': {
        const { newsId: otherId } = payload;
        if (!otherId) return;
        const news = props.allNews.find(({ id }) => id === otherId);
        if (news) sendNewsUsage('social_news_detailspage_enternews_click', news, props.sectionList);
        return props.changeNews(otherId);
      }
      case 'comment report': {
        const comment = comments[payload.index ?? 0];
        if (comment) report.current?.show(comment);
        return;
      }
      case 'comment more': {
        const { commentSwitch, parentObjectId } = props;
        const passProps = { newsId, commentSwitch, bizContextId, parentObjectId };
        return navigator.push({ routeName: RouteName.Comment, text: titles.commentCenter, passProps });
      }
    }
  };

  return (
    <>
      <ArticleView
        newsId={newsId}
        content={content}
        baseURL={baseURL}
        comments={comments}
        commentCount={commentCount}
        onReady={start}
        onTap={open}
      />
      <ReportActionSheet ref={report} bizContextId={bizContextId} />
    </>
  );
}

/** The page as it is when the news opens. Later figures of its suggestions would only have it begin anew. */
function useContent(props: PhotoArticleNewsDetailProps): ArticleContent {
  const { newsId, allNews, suggestCount = 0, hotQuote = Infinity, shouldHideInteraction } = props;
  const store = useStore<NewsState>();
  const [content] = useState(() => {
    const { count } = store.getState();
    const suggestions = suggestionsFor(newsId, allNews, suggestCount).map((news) => ({
      news,
      counts: shouldHideInteraction
        ? undefined
        : { comments: count[news.id]?.data?.comment ?? 0, isHot: (news.hits ?? 0) > hotQuote },
    }));
    return { article: props.photoArticleNewsDetail, suggestions, fontLevel: props.fontSizeSetting };
  });
  return content;
}
