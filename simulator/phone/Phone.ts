import { USERS } from '../../service/samples/users';
import type { PageRequest } from '../../src/host/contract';
import { parseAddress, type Target } from './address';
import { COMPONENTS, componentById } from './components';
import { Files } from './files';
import { keepFavourite } from './keepFavourite';
import { mask } from './mask';
import { readsChinese, translate } from '../translate';

/*
 * The phone that the page shows: its settings, its open pages, what it has to say. It is replaced, never
 * changed in place, so that the views around it know what to draw again.
 */

export interface Settings {
  os: 'android' | 'ios';
  rtl: boolean;
  size: 'phone' | 'small' | 'tablet';
  language: string;
  fontLevel: number;
  online: boolean;
  signedIn: boolean;
  /** Who is signed in, when somebody is. */
  userId: string;
}

/** The id of the user; nothing for a guest. */
export function signedInAs({ signedIn, userId }: Settings): string | undefined {
  return signedIn ? userId : undefined;
}

export interface OpenPage {
  id: string;
  address: string;
  kind: 'component' | 'web' | 'foreign';
  componentId: string;
  request: PageRequest;
}

export interface LogEntry {
  id: number;
  kind: 'event' | 'page' | 'toast' | 'analytics' | 'host';
  text: string;
}

/** JSON text by component id, as the host hands it out; an empty service configuration makes it fail. */
export type Configurations = Readonly<Record<string, string>>;

export interface PhoneState {
  settings: Settings;
  pages: readonly OpenPage[];
  log: readonly LogEntry[];
  toast?: { id: number; message: string };
  componentConfigs: Configurations;
  serviceConfigs: Configurations;
  installedApps: readonly string[];
}

/** Whether a component of ours shows the page. */
function isOwn({ id, request }: Extract<Target, { kind: 'component' }>): boolean {
  const component = componentById(id);
  return component !== undefined && !component.hostPages?.includes(request._jol_page_name ?? '');
}

interface Listener {
  pageId: string;
  name: string;
  handler: (payload: string) => void;
}

/** The host app's id, which several of its services tell. */
export const APP_ID = 'sample-app';

const LONGEST_LOG = 300;
// After so long (ms) an entry of the log shows.
const LOG_DELAY = 200;
const TOAST_TIME = 2500;

export class Phone {
  readonly files = new Files(
    (text) => this.say('host', text),
    () => this.state.settings.online,
  );
  private state: PhoneState;
  private readonly views = new Set<() => void>();
  private readonly listeners = new Map<string, Listener>();
  private count = 0;
  private logTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(readonly origin: string) {
    const serviceAddress = (service: string) => [service.split('/')[0], `${this.origin}/service/${service}`];
    this.state = {
      settings: {
        os: 'android',
        rtl: false,
        size: 'phone',
        language: readsChinese() ? 'zh-CN' : 'en',
        fontLevel: 1,
        online: true,
        signedIn: true,
        userId: USERS[0]?.id ?? '',
      },
      pages: [],
      log: [],
      componentConfigs: Object.fromEntries(
        COMPONENTS.map(({ id, config }) => [id, config ? JSON.stringify(config, null, 2) : '']),
      ),
      serviceConfigs: Object.fromEntries(
        COMPONENTS.map(({ id, services = [], folders = {}, serviceNames }) => {
          const places = Object.entries(folders).map(([key, folder]) => [key, this.origin + folder]);
          const addresses = Object.fromEntries([...services.map(serviceAddress), ...places]) as object;
          return [id, JSON.stringify({ ...addresses, ...serviceNames }, null, 2)];
        }),
      ),
      installedApps: [],
    };
  }

  snapshot = () => this.state;

  subscribe = (view: () => void) => {
    this.views.add(view);
    return () => {
      this.views.delete(view);
    };
  };

  private set(change: Partial<PhoneState>) {
    this.state = { ...this.state, ...change };
    this.show();
  }

  private show = () => {
    clearTimeout(this.logTimer);
    this.logTimer = undefined;
    for (const view of this.views) view();
  };

  change(settings: Partial<Settings>) {
    const before = signedInAs(this.state.settings);
    const { online } = this.state.settings;
    this.set({ settings: { ...this.state.settings, ...settings } });
    const now = signedInAs(this.state.settings);
    if (this.state.settings.online !== online) this.trigger('tov_network_status_change', '');
    if (now !== before) this.trigger(now ? 'uc_on_login_success' : 'uc_on_logout_success', '');
  }

  configure(kind: 'componentConfigs' | 'serviceConfigs', componentId: string, text: string) {
    this.set({ [kind]: { ...this.state[kind], [componentId]: text } });
  }

  /** Plays the download of a package, whose file has the name of the app. */
  private install(payload: string) {
    const [, packageName] = /([^/]+)\.apk/.exec(payload) ?? [];
    if (packageName) this.set({ installedApps: [...this.state.installedApps, packageName] });
  }

  say(kind: LogEntry['kind'], text: string) {
    const entry = { id: ++this.count, kind, text: mask(text) };
    this.state = { ...this.state, log: [entry, ...this.state.log].slice(0, LONGEST_LOG) };
    // Drawn at once, it would hold up the page that has caused it.
    this.logTimer ??= setTimeout(this.show, LOG_DELAY);
  }

  toast(message: string) {
    const toast = { id: ++this.count, message };
    this.say('toast', message);
    this.set({ toast });
    setTimeout(() => {
      if (this.state.toast === toast) this.set({ toast: undefined });
    }, TOAST_TIME);
  }

  /** Opens an address on top of what is there; tells whether there is such a page. */
  open(address: string): boolean {
    const target = parseAddress(address);
    if (target.kind === 'refused') {
      this.say('page', `${translate('拒绝打开')} ${address}`);
      return false;
    }
    this.say('page', address);
    const page: OpenPage =
      target.kind === 'web'
        ? { id: this.nextPage(), address, kind: 'web', componentId: '', request: {} }
        : {
            id: this.nextPage(),
            address,
            kind: isOwn(target) ? 'component' : 'foreign',
            componentId: target.id,
            request: target.request,
          };
    this.set({ pages: [...this.state.pages, page] });
    return true;
  }

  private nextPage() {
    return `page-${++this.count}`;
  }

  /** Closes a page with all that it listens to; the one below comes back as it was. */
  close(pageId: string) {
    this.silence(pageId);
    this.set({ pages: this.state.pages.filter(({ id }) => id !== pageId) });
    if (this.state.pages.length > 0) this.trigger('EleRNViewWillAppear', '');
  }

  /** Drops the listeners of a page, whose frame is gone or loads anew. */
  silence(pageId: string) {
    this.files.silence(pageId);
    for (const [token, listener] of this.listeners) {
      if (listener.pageId === pageId) this.listeners.delete(token);
    }
  }

  trigger(name: string, payload: string) {
    this.say('event', payload ? `${name} ${payload}` : name);
    if (name === 'APP_MARKET_EVENT_DOWNLOAD_APP') this.install(payload);
    // Nothing is stored here, so a file opens from where it was loaded.
    if (name === 'rnnews_open_file') this.open((JSON.parse(payload) as { url: string }).url);
    keepFavourite(this.origin, name, payload);
    for (const listener of [...this.listeners.values()])
      if (listener.name === name) listener.handler(payload);
  }

  listen(listener: Listener): string {
    const token = `listener-${++this.count}`;
    this.listeners.set(token, listener);
    return token;
  }

  unlisten(token: string) {
    this.listeners.delete(token);
  }
}
