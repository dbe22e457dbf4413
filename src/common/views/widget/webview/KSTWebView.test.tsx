import { act, render, screen } from '@testing-library/react-native';
import { useEffect, type RefObject } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { KSTWebView } from './KSTWebView';
import type { KSTWebViewProps } from './webSource';

const mockToolkitView = jest.fn((_props: WebViewProps) => null);
const mockOpen = jest.fn();
function MockWebView(props: WebViewProps) {
  useEffect(() => void mockOpen(), []);
  return mockToolkitView(props);
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

beforeEach(() => jest.clearAllMocks());

const article = { html: '<!doctype html><p>', baseUrl: 'https://a.example/?a&b' };

test.each<[KSTWebViewProps, unknown]>([
  [{ url: 'https://a.example' }, { uri: 'https://a.example' }],
  [{ source: { uri: 'HTTP://a.example' } }, { uri: 'HTTP://a.example' }],
  [{ source: article }, { html: '<!doctype html><base href="https://a.example/?a&amp;b"><p>' }],
  [{ url: 'javascript:alert(1)' }, undefined],
  [{ source: { uri: 'file:///etc/passwd' } }, undefined],
  [{}, undefined],
])('%j shows %j', (props, source) => {
  render(<KSTWebView {...props} />);
  expect(mockToolkitView.mock.lastCall?.[0].source).toEqual(source);
  expect(Boolean(screen.queryByText('没有数据'))).toBe(!source);
});

/** Where a page may not lead: to apps, files and scripts. */
const ELSEWHERE = [
  'tel:110',
  'cmp://com.qz.tov.uc_component/logout',
  'intent://a#Intent;end',
  'file:///etc/passwd',
  'JavaScript:alert(1)',
  'data:text/html,a',
  '',
];

test('a page leads to other pages only, and its owner may refuse them too', () => {
  const owner = jest.fn(({ url }: { url: string }) => !url.includes('advert'));
  render(<KSTWebView source={article} onShouldStartLoadWithRequest={owner} />);
  const { onShouldStartLoadWithRequest, originWhitelist } = mockToolkitView.mock.lastCall![0];
  const loads = (url: string) => onShouldStartLoadWithRequest?.({ url } as never);
  expect(['about:blank', 'https://b.example', 'https://advert.example'].map(loads)).toEqual([
    true,
    true,
    false,
  ]);
  expect(ELSEWHERE.filter(loads)).toEqual([]);
  // The toolkit opens what its own list lacks with an app of the phone.
  expect(originWhitelist).toEqual(['*']);
});

test('what a page opens in a new window takes its own place', () => {
  const injectJavaScript = jest.fn();
  render(<KSTWebView source={article} />);
  const { ref, onOpenWindow } = mockToolkitView.mock.lastCall![0] as WebViewProps & {
    ref: RefObject<object>;
  };
  ref.current = { injectJavaScript };
  for (const targetUrl of [...ELSEWHERE, 'https://b.example/"']) {
    onOpenWindow?.({ nativeEvent: { targetUrl } } as never);
  }
  expect(injectJavaScript.mock.calls).toEqual([['location.href = "https://b.example/\\""']]);
});

test('a page that the system has ended comes back', () => {
  render(<KSTWebView source={article} />);
  act(() => mockToolkitView.mock.lastCall?.[0].onContentProcessDidTerminate?.({} as never));
  act(() => mockToolkitView.mock.lastCall?.[0].onRenderProcessGone?.({} as never));
  expect(mockOpen).toHaveBeenCalledTimes(3);
});
