import { memo } from 'react';
import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import { isIOS } from '#/host/platform';
import { NewsListComponent, type NewsListComponentProps } from '../list/NewsListComponent';

export interface HomePageProps extends NewsListComponentProps {
  tabLabel?: string;
  /** A web page in the place of the news. */
  url?: string;
}

/** What belongs to one tab of a news home. */
export const HomePage = memo(function HomePage({ tabLabel: _, url, ...list }: HomePageProps) {
  if (!url) return <NewsListComponent {...list} />;
  return (
    <KSTWebView
      url={url}
      automaticallyAdjustContentInsets={false}
      domStorageEnabled
      scalesPageToFit={!isIOS()}
      allowsInlineMediaPlayback
    />
  );
});
