import { memo } from 'react';
import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import { isIOS } from '#/host/platform';

/** A news that is a web page kept elsewhere. */
export const HtmlNews = memo(function HtmlNews({ link }: { link?: string }) {
  return (
    <KSTWebView
      url={link}
      automaticallyAdjustContentInsets={false}
      domStorageEnabled
      scalesPageToFit={!isIOS()}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
    />
  );
});
