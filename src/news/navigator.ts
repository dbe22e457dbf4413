import type { ReactNode } from 'react';
import type { RouteName, ScreenName } from './constants/RouteName';
import type { NewsItem, Scope } from './records';

/* How the screens of the news component open each other. */

/** What each screen takes from whoever opens it. Text stands where the page address gives it as text. */
export interface PassProps {
  /** The news home with one tab for each of the organisation's homes. */
  NewsList: MainPageProps;
  MainPage: MainPageProps;
  /** One news home, or what lies below one of its categories. */
  OldNewsList: {
    /** The name of the classification to show. */
    source?: string;
    /** "0" for the home itself. */
    parent_category_id: string;
    /** Which of the main page's tabs it belongs to. */
    index: number;
    bizContextId?: string;
  };
  TopicList: {
    /** Only the first one counts. */
    topicId: readonly (string | undefined)[];
    topic_flag?: number;
    bizContextId?: string;
    scopeParam?: Scope;
    shouldHideInteraction?: boolean;
  };
  NewsDetail: {
    newsId?: string;
    /** Stands for the business context where there is none. */
    bizType?: string;
    bizContextId?: string;
    scopeParam?: Scope;
    /** The list that it was opened from, or the key under which that is stored. */
    allNews?: readonly NewsItem[];
    storageKey?: string;
    sectionId?: string;
    /** Counts that a news of that list was read. */
    hitsAdd?: (newsId: string) => void;
    suggestCount?: number;
    /** The number of readers from which a news is hot. */
    hotQuote?: number;
    /** Not given: the detail asks for itself. */
    commentSwitch?: boolean;
    publishTime?: number;
    shouldHideInteraction?: boolean;
  };
  Comment: { newsId: string; commentSwitch?: boolean; bizContextId?: string; parentObjectId: string };
  Praise: { newsId: string; isFull: true };
  PhotoViewer: { urls: readonly (string | null)[]; index: number; bizContextId?: string };
  NewsDetailFile: { dentryId: string; name: string; bizContextId?: string };
  HonorList: { honorScopeID: string; grade: string | number; bizContextId?: string };
  HonorPost: { honorScopeID: string; grade?: string | number; bizContextId?: string };
  AuditList: { bizContextId?: string };
  NewsTagList: {
    tagId?: string;
    /** The tag's name. */
    toolbarTitle?: string;
    scopeId?: string;
    scopeType?: string;
    bizContextId?: string;
    shouldHideInteraction?: boolean;
  };
  /** Chooses the categories of the home at `index`. */
  CategorySubscribe: { index: number; bizContextId?: string };
}

interface MainPageProps {
  source?: string;
  parent_category_id: string;
  isFromInsideContainer?: string;
  /** The category that shows first. */
  defaultSectionId?: string;
  index?: number;
  honorScopeID?: string;
  grade?: string;
  bizContextId?: string;
  /** Where it is given, no service is asked for the tabs. */
  bizPageProps?: Readonly<Record<string, unknown>>;
}

type Passed<Props> = object extends Props ? { passProps?: Props } : { passProps: Props };

type RouteTo<Name extends ScreenName> = Passed<PassProps[Name]> & {
  routeName: (typeof RouteName)[Name];
  text?: string;
  /** Shows in place of the title that the screen would have. */
  overRideTitle?: string;
};

/** Names a screen to show. */
export type NewsRoute = { [Name in ScreenName]: RouteTo<Name> }[ScreenName];

/** What each screen gets as `navigator`. It stays the same for as long as the screen shows the same route. */
export interface NewsNavigator {
  push: (route: NewsRoute) => void;
  /** Leaves the screen; the first one closes the host page. */
  pop: () => void;
  /** Shows another route in the place of this one. */
  changePage: (route: NewsRoute) => void;
  navigationState: { readonly key: string };
  route: NewsRoute;
}

export type ScreenProps<Name extends ScreenName> = PassProps[Name] & { navigator: NewsNavigator };

/** What a page may have as statics: they make its header, and tell how long both last. */
export interface PageOperations<Props> {
  /** What it shows is one person's own, or an organisation's: with each other user it opens anew. */
  isPerUser?: boolean;
  renderTitle?: (passProps: Props, navigator: NewsNavigator, overRideTitle?: string) => ReactNode;
  /** Stands in the middle of the header. */
  renderSegmented?: (passProps: Props, navigator: NewsNavigator) => ReactNode;
  renderHeaderRight?: (passProps: Props, navigator: NewsNavigator, bizContextId?: string) => ReactNode;
  /** Takes the place of the way back. The screen then closes itself. */
  overRideGoBack?: () => void;
  headerVisible?: () => boolean;
}
