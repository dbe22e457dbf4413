import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { texts } from '#/common/texts';
import * as StaticColor from '#/common/views/base/StaticColor';
import { EmptyState } from '../state/EmptyState';
import { FailState } from '../state/FailState';
import { webSource, type KSTWebViewProps } from './webSource';

const LOADABLE = /^(https?:|about:)/i;

/** Shows a web page, or a document of the app, and exchanges texts with it. */
export function KSTWebView({ ref, source, url, style, ...props }: KSTWebViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: (text) => view.current?.postMessage(text) }), []);
  // The system may end a page that is out of sight. Its view then stays blank, and only a new one helps.
  const [ended, setEnded] = useState(0);
  const showAnew = () => setEnded(ended + 1);

  const shown = webSource({ source, url });
  if (!shown) return <EmptyState {...texts.emptyState} style={style} />;
  return (
    <WebView
      renderError={() => (
        <FailState {...texts.failState} style={styles.failed} action={() => view.current?.reload()} />
      )}
      onRenderProcessGone={showAnew}
      onContentProcessDidTerminate={showAnew}
      {...props}
      key={ended}
      ref={view}
      source={shown}
      style={style}
      // Whatever is not on the list would be handed to the phone's apps, and a page could open them by itself.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        LOADABLE.test(request.url) && (props.onShouldStartLoadWithRequest?.(request) ?? true)
      }
      // Android would hand a link that opens a window to the phone's apps, whatever it leads to.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (LOADABLE.test(targetUrl))
          view.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}`);
      }}
    />
  );
}

const styles = StyleSheet.create({
  failed: { ...StyleSheet.absoluteFill, backgroundColor: StaticColor.COLOR7 },
});
