import { render } from '@testing-library/react-native';
import { fakeHost, type FakeHostParts } from '#/host/testing/fakeHost';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { withNewsStore } from '../App';
import { NewsScreen } from '../NewsScreen';

// Web pages are native views.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const SERVICES = {
  news_url: 'https://news',
  interaction_url: 'https://interaction/',
  mypage_url: 'https://mypage',
};

/** Opens a page as a host would that gives it all it needs. Each log-in is another's, all of the organisation "o1". */
export function openNews(
  page: string,
  params: Record<string, string> = {},
  { QzInstances, ...parts }: FakeHostParts = {},
) {
  let user = 1;
  const host = fakeHost({
    PageUri: { _jol_page_name: page, _jol_page_param: params },
    ...parts,
    QzInstances: {
      tov_uc: {
        getCurrentUser: (ok) => ok(JSON.stringify({ user_id: `u${user}`, org_id: 'o1' })),
        getMACContent: (_request, ok) => ok(JSON.stringify({ returnMessage: 'MAC id="u1"' })),
      },
      tov_cs: {
        getDownLoadUrlByDentryId: ({ dentryId, size }, ok) => ok(`https://cs/${dentryId}?size=${size}`),
      },
      tov_network: { getStatus: () => Promise.resolve('WiFi') },
      ...QzInstances,
      tov_kitestack: {
        getServiceConfig: (_question, ok) => ok(JSON.stringify(SERVICES)),
        ...QzInstances?.tov_kitestack,
      },
    },
  });
  host.EventCenter.register('uc_on_login_success', () => {
    user += 1;
  });
  const Root = withNewsStore(createRootGenerator({ mainScreen: NewsScreen, restScreens: [] }))();
  render(<Root />);
  return host;
}
