import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import * as StaticColor from '#/common/views/base/StaticColor';
import { EmptyState } from '../state/EmptyState';
import { FailState } from '../state/FailState';
import { webSource, type KSTWebViewProps } from './webSource';

const LOADABLE = /^(https?:|about:)/i;

/** Shows a web page, or a document of the app, and exchanges texts with it. */
export function KSTWebView({ ref, source, url, style, ...props }: KSTWebViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: (text) => view.current?.postMessage(text) }), []);

  const shown = webSource({ source, url });
  if (!shown) return <EmptyState style={style} />;
  return (
    <WebView
      renderError={() => <FailState style={styles.failed} action={() => view.current?.reload()} />}
      {...props}
      ref={view}
      source={shown}
      style={style}
      // Whatever is not on the list would be handed to the phone's apps, and a page could open them by itself.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        LOADABLE.test(request.url) && (props.onShouldStartLoadWithRequest?.(request) ?? true)
      }
    />
  );
}

const styles = StyleSheet.create({
  failed: { ...StyleSheet.absoluteFill, backgroundColor: StaticColor.COLOR7 },
});
