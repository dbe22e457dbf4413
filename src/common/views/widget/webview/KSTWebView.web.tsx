import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { texts } from '#/common/texts';
import { isWebAddress } from '#/common/utils/isWebAddress';
import { EmptyState } from '../state/EmptyState';
import { LoadingState } from '../state/LoadingState';
import { webSource, type KSTWebViewProps } from './webSource';

/** The browser's form: a frame that can neither reach the page around it nor lead it elsewhere. */
export function KSTWebView({
  ref,
  source,
  url,
  style,
  startInLoadingState = false,
  renderLoading = () => <LoadingState {...texts.loadingState} style={StyleSheet.absoluteFill} />,
  onLoadEnd,
  onMessage,
  onNavigationStateChange,
}: KSTWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loading, setLoading] = useState(startInLoadingState);
  useImperativeHandle(
    ref,
    () => ({ postMessage: (text) => frame.current?.contentWindow?.postMessage(text, '*') }),
    [],
  );

  useEffect(() => {
    const hear = (event: MessageEvent<unknown>) => {
      if (event.source !== frame.current?.contentWindow || typeof event.data !== 'string') return;
      // A page that may not have an origin goes by the address that it was opened with.
      const url = event.origin === 'null' ? frame.current.src : event.origin;
      onMessage?.({ nativeEvent: { data: event.data, url } });
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);

  const shown = webSource({ source, url });
  if (!shown) return <EmptyState {...texts.emptyState} style={style} />;
  const address = 'uri' in shown ? shown.uri : 'about:srcdoc';
  return (
    <View style={[styles.box, style]}>
      <iframe
        ref={frame}
        title={address}
        sandbox={rightsOf(address)}
        style={{ flex: 1, borderWidth: 0 }}
        {...('html' in shown ? { srcDoc: withLetters(shown.html) } : { src: address })}
        onLoad={() => {
          setLoading(false);
          onNavigationStateChange?.({ url: address, loading: false });
          onLoadEnd?.();
        }}
      />
      {loading ? renderLoading() : null}
    </View>
  );
}

/** Only pages of another origin may have a storage of their own: with ours they could leave the frame. */
function rightsOf(address: string): string {
  const foreign = isWebAddress(address) && URL.canParse(address) && new URL(address).origin !== origin;
  return `allow-scripts allow-forms allow-popups${foreign ? ' allow-same-origin' : ''}`;
}

/** A machine may lack Chinese letters. The page around brings them, which a document of its own would not see. */
function withLetters(html: string): string {
  const sheet = document.querySelector<HTMLLinkElement>('link[href^="/fonts/"]');
  if (!sheet) return html;
  // At the end it would belong to whatever the document leaves open. Here the document would wait for it, if not for "print".
  const link = `<link rel="stylesheet" href="${sheet.href}" media="print" onload="media='all'">`;
  return html.replace(/^\s*(<!doctype[^>]*>)?/i, `$&${link}`);
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
});
