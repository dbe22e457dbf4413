import { fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { Image } from '#/common/views/widget/image/Image';
import { openMarket } from '../testing/openMarket';

const APP = {
  name: '应用',
  icon_url: '${ref-path}/icon.png',
  screenshot_urls: '{"logo":"no","2":"${ref-path}/2.png","1":"${ref-path}/1.png"}',
  app_terminals: [
    { os: 'android', install_url: 'https://old.apk' },
    { os: 'ios', install_url: 'https://store' },
    { os: 'android', install_url: 'https://new.apk' },
  ],
};

beforeEach(() => jest.useFakeTimers());

test.each([
  ['android', 'com.a', [], '下载', ['APP_MARKET_EVENT_DOWNLOAD_APP', '{"apkUrl":"https://new.apk"}']],
  ['android', 'com.a', ['com.a'], '打开', ['APP_MARKET_EVENT_OPEN_APP', '{"packageName":"com.a"}']],
  ['android', undefined, [], '下载', ['APP_MARKET_EVENT_DOWNLOAD_APP', '{"apkUrl":"https://new.apk"}']],
  ['ios', 'com.a', [], '打开', ['https://store']],
  ['ios', undefined, [], '打开', []],
] as const)('%s, package %s, installed: %j', async (os, launch_url, installed, label, outcome) => {
  fakeServices({ 'https://open/v1/apps/7': [200, APP] });
  const phone = await openMarket('OPEN_PLAT_DETAIL', { aid: '7', launch_url }, { os, installed });
  const pictures = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source?.uri);
  expect(pictures).toEqual(['icon', '1', '2'].map((name) => `https://pictures/${name}.png`));
  fireEvent.press(screen.getByText(label));
  await wait();
  expect([...phone.events().flat(), ...phone.openAddress.mock.calls.flat()]).toEqual(outcome);
});

test('an app with nothing for this phone has no button, and what cannot be read is left out', async () => {
  fakeServices({ 'https://open': [200, { name: '应用', screenshot_urls: '[', app_terminals: null }] });
  await openMarket('OPEN_PLAT_DETAIL', { aid: '7' });
  expect(screen.getByText('应用')).toBeOnTheScreen();
  expect(screen.queryByText('下载')).toBeNull();
});
