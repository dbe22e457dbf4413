import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { isWebAddress } from '#/common/utils/isWebAddress';
import { markup } from '#/common/utils/markup';

/** A page of the web, or a document of the app, whose addresses may be relative to a base. */
export type WebSource = { uri: string } | { html: string; baseUrl?: string };

/** What an owner can do with a page that it shows. */
export interface WebPage {
  /** The page hears it as a message event: of `document` on Android, else of `window`. */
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
  /**
   * A page sends text by `ReactNativeWebView.postMessage(text)`, and where that is missing, in a browser, by
   * `parent.postMessage(text, '*')`. So can every script that it lets in, and on phones the frames inside it: the text
   * may be anything. `url` is the speaker's address, or as much of it as names its server.
   */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  onNavigationStateChange?: (state: { url: string; loading: boolean }) => void;
}

/** What is to be shown; nothing for an address that is not one of the web. */
export function webSource({ source, url = '' }: KSTWebViewProps): WebSource | undefined {
  const wanted = source ?? { uri: url };
  if ('html' in wanted) return { html: documentOf(wanted) };
  return isWebAddress(wanted.uri) ? wanted : undefined;
}

/** The base stands in the document: a phone would also take it for the origin, with that site's storage. */
function documentOf({ html, baseUrl }: { html: string; baseUrl?: string }): string {
  if (!baseUrl) return html;
  return html.replace(
    /^\s*(<!doctype[^>]*>)?/i,
    (start) => start + markup`<base href="${baseUrl}">`.toString(),
  );
}
