import { render } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { createScreen } from '#/common/route/createScreen';
import { fakeHost, type FakeHostParts } from '#/host/testing/fakeHost';
import { App } from '../App';

export const HOST = 'https://service';

let user = '1';

/** Says who uses the phone from now on, "0" for a guest. Pages hear it by an event. */
export function setUser(id: string) {
  user = id;
}

/** Opens the channel as a host would that gives it all it needs. */
export function openChannel(
  page: string,
  params: Record<string, string> = {},
  { QzInstances, ...parts }: FakeHostParts = {},
) {
  NativeModules.AppKeyModule = { getKey: () => Promise.resolve({ appKey: 'k3y' }) };
  const host = fakeHost({
    PageUri: { _jol_page_name: page, _jol_page_param: params },
    ...parts,
    QzInstances: {
      ...QzInstances,
      tov_kitestack: {
        getServiceConfig: (_question, ok) => ok(JSON.stringify({ echannel_new_host: HOST })),
        ...QzInstances?.tov_kitestack,
      },
      tov_uc: { getCurrentUser: (ok) => ok(JSON.stringify({ user_id: user })) },
    },
  });
  const Screen = createScreen(App, 'channel');
  const navigation = { state: { key: 'Init-channel' }, setParams() {}, push() {}, goBack() {} };
  render(<Screen navigation={navigation} />);
  return host;
}
