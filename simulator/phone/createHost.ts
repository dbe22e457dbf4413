import { PEOPLE } from '../../service/samples/people';
import { userWith } from '../../service/samples/users';
import type { Host, HostServices, Kitestack } from '../../src/host/contract';
import { asText, recordOf } from '../../src/host/json';
import { parseAddress } from './address';
import { componentById } from './components';
import { photoSelector, transfer } from './files';
import { frameAddress } from './frameAddress';
import { hostTexts } from './hostTexts';
import { nativeModules } from './nativeModules';
import { APP_ID, signedInAs, type OpenPage, type Phone } from './Phone';
import { translate } from '../translate';

const readPicture = recordOf({ originalUri: asText, uri: asText });

/** The host object that one page's frame gets: the contract, played by the phone. */
export function createHost(phone: Phone, page: OpenPage): Host {
  const state = phone.snapshot;
  const say = (text: string) => phone.say('host', text);

  return {
    PageUri: page.request,
    QzInstances: services(phone, page),
    QzClasses: {
      tov_BizContext: class {
        private readonly values: Record<string, string> = {};
        setValue({ key, value }: { key: string; value: string }) {
          this.values[key] = value;
        }
        getId() {
          say(`${translate('业务上下文')} ${JSON.stringify(this.values)}`);
          return Promise.resolve(`context-${Object.values(this.values).join('-')}`);
        }
      },
    },
    EventCenter: {
      trigger: (name, payload) => phone.trigger(name, payload),
      register: (name, handler) => phone.listen({ pageId: page.id, name, handler }),
      unregister: (_name, token) => phone.unlisten(token),
    },
    ConfigManager: {
      getServiceConfig: () => parse(state().serviceConfigs[page.componentId]),
      getAppConfig: () => ({ appid: APP_ID }),
    },
    Lang: hostTexts(state().settings.language),
    Analytics: { trigger: (event, params) => phone.say('analytics', `${event} ${JSON.stringify(params)}`) },
    played: {
      os: state().settings.os,
      rtl: state().settings.rtl,
      nativeModules: nativeModules(phone),
      frameOf(address) {
        const target = parseAddress(address);
        if (target.kind !== 'component' || !componentById(target.id)) return undefined;
        return frameAddress(page.id, target.id, address);
      },
    },
  };
}

function parse(text = ''): Record<string, string> {
  try {
    return JSON.parse(text) as Record<string, string>;
  } catch {
    return {};
  }
}

function services(phone: Phone, page: OpenPage): HostServices {
  const state = phone.snapshot;
  const say = (text: string) => phone.say('host', text);
  return {
    tov_kitestack: kitestack(phone, page),
    tov_uc: userCentre(phone),
    tov_cs: {
      getDownLoadUrlByDentryId: ({ dentryId, size }, ok) =>
        ok(dentryId ? `${phone.origin}/service/cs_url/download?dentryId=${dentryId}&size=${size ?? ''}` : ''),
    },
    tov_cs_transition: transfer(say),
    tov_network: { getStatus: () => Promise.resolve(state().settings.online ? 'WiFi' : 'Unknown') },
    tov_sys: { toast: ({ message }) => phone.toast(message) },
    tov_downloader: phone.files.downloader(page.id),
    tov_rnnews: { basePathWithContext: () => Promise.resolve('/downloads') },
    tov_photoselector: photoSelector(),
    tov_photos: { preview: ({ image_list, index }) => void phone.open(String(image_list[index - 1])) },
    tov_gallery: {
      start({ position, data }, ok, fail) {
        const { originalUri, uri } = readPicture(data[position]) ?? {};
        const address = originalUri ?? uri;
        if (address && phone.open(address)) ok?.('');
        else fail?.('');
      },
    },
    tov_vokvideojsbridge: {
      playVideo({ videoURL }) {
        say(`${translate('播放视频')} ${videoURL}`);
        return Promise.resolve();
      },
    },
    tov_vokfilejsbridge: {
      openFile({ filePath }, ok) {
        say(`${translate('打开文件')} ${filePath}`);
        ok?.('');
      },
    },
    tov_filemanager: phone.files.manager,
    im_fontSize: { getCurrentLevel: (ok) => ok(JSON.stringify({ level: state().settings.fontLevel })) },
    qzConfigManager: { updateConfig: () => Promise.resolve({ appConfig: { appid: APP_ID } }) },
  };
}

/** The sample services know a user by the id in the authorization. */
function userCentre(phone: Phone): HostServices['tov_uc'] {
  const signedIn = () => userWith(signedInAs(phone.snapshot().settings));
  return {
    getMACContent(_request, ok, fail) {
      const user = signedIn();
      if (!user) fail?.(JSON.stringify({ message: translate('未登录') }));
      else ok(JSON.stringify({ returnMessage: `MAC id="${user.id}",nonce="1",mac="sample"` }));
    },
    getCurrentUser(ok) {
      const user = signedIn();
      const { id, name, place } = user?.organisation ?? {};
      ok(JSON.stringify({ user_id: user?.id ?? '0', org_id: id, org_name: name, ip_area: place }));
    },
    getUserInfo({ uid }, ok, fail) {
      const person = PEOPLE.find((other) => other.uid === uid);
      const icon = person?.icon && phone.origin + person.icon;
      if (person) ok(JSON.stringify({ display_name: person.display_name, icon }));
      else fail?.(JSON.stringify({ message: translate('没有这个用户') }));
    },
  };
}

function kitestack(phone: Phone, page: OpenPage): Kitestack {
  const state = phone.snapshot;
  return {
    goPage({ page: address }, ok) {
      const result = phone.open(address);
      ok?.(JSON.stringify({ result }));
      return Promise.resolve({ result });
    },
    finishCurrentPage: () => phone.close(page.id),
    getServiceConfig({ componentId }, ok, fail) {
      const text = state().serviceConfigs[componentId]?.trim();
      if (text) ok(text);
      else fail?.(JSON.stringify({ message: translate('没有服务配置') }));
    },
    getComponentConfig: ({ componentId }, ok) => ok(state().componentConfigs[componentId]?.trim() ?? ''),
    getLanguageType: (ok) => ok(state().settings.language),
    getTovAppId: () => Promise.resolve(APP_ID),
    navigationBar: ({ display }) => phone.say('host', translate(display ? '显示导航栏' : '隐藏导航栏')),
  };
}
