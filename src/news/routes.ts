import type { ComponentType } from 'react';
import { AuditList } from './audit/AuditList';
import { CommentCenter } from './comment/CommentCenter';
import { RouteName, type ScreenName } from './constants/RouteName';
import { NewsDetail } from './detail/NewsDetail';
import { NewsDetailFileDownloadView } from './detail/NewsDetailFileDownloadView';
import { PhotoViewer } from './detail/PhotoViewer';
import { MainPage } from './home/MainPage';
import { NewsSection } from './home/NewsSection';
import type { PageOperations, NewsNavigator, PassProps, ScreenProps } from './navigator';
import { HonorList } from './honor/HonorList';
import { HonorPost } from './honor/HonorPost';
import { PraiseContainer } from './praise/PraiseContainer';
import { CategorySubscribeView } from './subscribe/CategorySubscribeView';
import { NewsTagList } from './tag/NewsTagList';
import { TopicList } from './topic/TopicList';

/* Only `NewsScreen` asks for pages: they open each other by the names of their routes. */

type PageOf<Name extends ScreenName> = ComponentType<ScreenProps<Name>> & PageOperations<PassProps[Name]>;

type Pages = { readonly [Name in ScreenName as (typeof RouteName)[Name]]: PageOf<Name> };

const PAGES: Pages = {
  [RouteName.NewsList]: MainPage,
  [RouteName.MainPage]: MainPage,
  [RouteName.OldNewsList]: NewsSection,
  [RouteName.TopicList]: TopicList,
  [RouteName.NewsTagList]: NewsTagList,
  [RouteName.CategorySubscribe]: CategorySubscribeView,
  [RouteName.NewsDetail]: NewsDetail,
  [RouteName.NewsDetailFile]: NewsDetailFileDownloadView,
  [RouteName.PhotoViewer]: PhotoViewer,
  [RouteName.Comment]: CommentCenter,
  [RouteName.Praise]: PraiseContainer,
  [RouteName.HonorList]: HonorList,
  [RouteName.HonorPost]: HonorPost,
  [RouteName.AuditList]: AuditList,
};

type AnyPage = ComponentType<{ navigator: NewsNavigator }> & PageOperations<object>;

export function pageOf(routeName: keyof Pages): AnyPage {
  // The type of a route has seen to it that its properties fit its page.
  return PAGES[routeName] as AnyPage;
}
