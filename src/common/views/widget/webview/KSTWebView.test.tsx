import { render, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { KSTWebView } from './KSTWebView';
import type { KSTWebViewProps } from './webSource';

const mockToolkitView = jest.fn((_props: WebViewProps) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: WebViewProps) => mockToolkitView(props) }));

beforeEach(() => mockToolkitView.mockClear());

const article = { html: '<p>', baseUrl: 'https://a.example' };

test.each<[KSTWebViewProps, unknown]>([
  [{ url: 'https://a.example' }, { uri: 'https://a.example' }],
  [{ source: { uri: 'HTTP://a.example' } }, { uri: 'HTTP://a.example' }],
  [{ source: article }, article],
  [{ url: 'javascript:alert(1)' }, undefined],
  [{ source: { uri: 'file:///etc/passwd' } }, undefined],
  [{}, undefined],
])('%j shows %j', (props, source) => {
  render(<KSTWebView {...props} />);
  expect(mockToolkitView.mock.lastCall?.[0].source).toEqual(source);
  expect(Boolean(screen.queryByText('没有数据'))).toBe(!source);
});

test('a page leads to other pages only, and its owner may refuse them too', () => {
  const owner = jest.fn(({ url }: { url: string }) => !url.includes('advert'));
  render(<KSTWebView source={article} onShouldStartLoadWithRequest={owner} />);
  const { onShouldStartLoadWithRequest, originWhitelist } = mockToolkitView.mock.lastCall![0];
  const loads = (url: string) => onShouldStartLoadWithRequest?.({ url } as never);
  expect(['about:blank', 'https://b.example', 'https://advert.example', 'tel:110'].map(loads)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // The toolkit opens what its own list lacks with an app of the phone.
  expect(originWhitelist).toEqual(['*']);
});
