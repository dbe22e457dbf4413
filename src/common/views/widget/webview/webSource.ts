import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { isWebAddress } from '#/common/utils/isWebAddress';

/** A page of the web, or a document of the app. */
export type WebSource = { uri: string } | { html: string; baseUrl?: string };

/** What an owner can do with a page that it shows. */
export interface WebPage {
  /** The page hears it as a message event. */
  postMessage(text: string): void;
}

/** The toolkit's options of a web view, and what both forms of ours agree on. The browser heeds the latter. */
export interface KSTWebViewProps extends Omit<
  WebViewProps,
  'source' | 'originWhitelist' | 'onLoadEnd' | 'onMessage' | 'onNavigationStateChange' | 'ref'
> {
  ref?: Ref<WebPage>;
  source?: WebSource;
  /** Short for a source with this address. */
  url?: string;
  onLoadEnd?: () => void;
  /** A page sends text by `(window.ReactNativeWebView ?? window.parent).postMessage(text, '*')`. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  onNavigationStateChange?: (state: { url: string; loading: boolean }) => void;
}

/** What is to be shown; nothing for an address that is not one of the web. */
export function webSource({ source, url = '' }: KSTWebViewProps): WebSource | undefined {
  const wanted = source ?? { uri: url };
  return 'html' in wanted || isWebAddress(wanted.uri) ? wanted : undefined;
}
