// The native part of web pages is no part of the toolkit's stand-ins.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
