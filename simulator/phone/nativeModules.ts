import type { HostNativeModules } from '../../src/host/nativeModules';
import { APP_ID, type Phone } from './Phone';
import { translate } from '../translate';

const SENSITIVE_WORDS = ['赌博', '发票', '代考', '外挂', '博彩', '枪手'];

/** What the host app registers with the toolkit, played. */
export function nativeModules(phone: Phone): Required<HostNativeModules> {
  const state = phone.snapshot;
  return {
    AppLauncher: {
      isInstalled: (name) => Promise.resolve({ result: state().installedApps.includes(name) }),
      open: (address) => phone.say('host', `${translate('打开应用')} ${address}`),
    },
    AppKeyModule: { getKey: () => Promise.resolve({ appKey: 'sample-key', bizType: '' }) },
    RbacModule: { validateRbac: () => Promise.resolve(true) },
    SensitiveWordFilterModule: {
      checkSensitiveWord: ({ text }) => {
        const found = SENSITIVE_WORDS.filter((word) => text.includes(word));
        return Promise.resolve(
          JSON.stringify({
            censorWordAndIndexList: found.map((censorWord) => ({ censorWord })),
            needTipWhenCheckSensitive: true,
          }),
        );
      },
    },
    RecWeekModule: {
      getRecommendWeekKey: (applies) => Promise.resolve({ recommendWeek: applies ? 'this-week' : '' }),
    },
    UcModule: {
      getRefreshToken: () => Promise.resolve('sample-token'),
      refreshToken: () => Promise.resolve(state().settings.signedIn),
      updateServerTime: () => Promise.resolve(true),
    },
    FailOverModule: {
      getFailOveParam: () =>
        Promise.resolve({
          hostFailOver: `${phone.origin}/service/static_mirror`,
          appId: APP_ID,
          language: state().settings.language,
          directoryCount: 10,
        }),
      getHttpStingContent: async (address) => {
        const file = await fetch(address);
        if (!file.ok) throw new Error(`${translate('没有')} ${address}`);
        return file.text();
      },
    },
    RNNewsSearchModule: {
      startSearchActivity: (...wanted) =>
        phone.say('host', `${translate('搜索新闻')} ${JSON.stringify(wanted)}`),
    },
    SocialShopBalanceViewManager: { refreshBalanceView: () => phone.say('host', translate('更新余额')) },
    RNSkinImageLoader: { bottomPadding: 0 },
  };
}
