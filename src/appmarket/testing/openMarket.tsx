import { render } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';
import { wait } from '#/common/testing/wait';
import { fakeHost } from '#/host/testing/fakeHost';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { QZStackNavigator } from '#/navigator/QZStackNavigator';
import type { NavigationParams } from '#/navigator/types';
import { createScreens } from '../createScreens';

const SERVICES = {
  app_market_host: 'https://market',
  host: 'https://gateway',
  open_platform_host: 'https://open',
  appraise_gateway_host: 'https://appraise',
  collection: 'https://collection',
  pic_ref_path: 'https://pictures',
};

interface Phone {
  os?: 'android' | 'ios';
  installed?: readonly string[];
}

/** Opens a screen of the app market as a host would that gives it all it needs. */
export async function openMarket(
  initialRouteName: string,
  initialRouteParams: NavigationParams = {},
  { os = 'android', installed = [] }: Phone = {},
) {
  jest.replaceProperty(Platform, 'OS', os);
  const openAddress = jest.fn();
  NativeModules.AppLauncher = {
    isInstalled: (name: string) => Promise.resolve({ result: installed.includes(name) }),
    open: openAddress,
  };
  const host = fakeHost({
    QzInstances: {
      tov_uc: { getMACContent: (_request, ok) => ok(JSON.stringify({ returnMessage: 'MAC id=\\"u1\\"' })) },
      tov_kitestack: {
        getServiceConfig: (_question, ok) => ok(JSON.stringify(SERVICES)),
        getComponentConfig: (_question, ok) => ok(JSON.stringify({ biz_id: 'b1' })),
      },
    },
  });
  const { appDetail, ...others } = createScreens();
  QZStackNavigator.stackConfig = { initialRouteName, initialRouteParams };
  const Root = createRootGenerator({ mainScreen: appDetail, restScreens: Object.values(others) })();
  render(<Root />);
  await wait();
  return { host, openAddress, events: () => jest.mocked(host.EventCenter).trigger.mock.calls };
}
