import type { Host, HostServices } from '../contract';
import { claim } from '../claim';

type Services = { [Name in keyof HostServices]?: Partial<HostServices[Name]> };

export interface FakeHostParts extends Partial<Omit<Host, 'QzInstances'>> {
  QzInstances?: Services;
}

/**
 * Puts a host in place for a test. It opens, closes and sends into mocks, has no configuration, and passes
 * events on at once. A test gives the parts that it needs, service by service.
 */
export function fakeHost(parts: FakeHostParts = {}): Host {
  // Else the first page that a test opens would count as a double tap, where the last test has opened the same one.
  claim('another host');
  const handlers = new Map<string, { name: string; handler: (payload: string) => void }>();
  let tokens = 0;

  const services: Services = {
    tov_sys: { toast: jest.fn() },
    ...parts.QzInstances,
    tov_kitestack: {
      goPage: jest.fn(),
      finishCurrentPage: jest.fn(),
      navigationBar: jest.fn(),
      getServiceConfig: jest.fn((_question, ok) => ok('{}')),
      getComponentConfig: jest.fn((_question, ok) => ok('')),
      getLanguageType: jest.fn((ok) => ok('zh-CN')),
      getTovAppId: jest.fn(() => Promise.resolve('')),
      ...parts.QzInstances?.tov_kitestack,
    },
  };

  const host: Host = {
    PageUri: {},
    QzClasses: {},
    EventCenter: {
      trigger: jest.fn((name: string, payload: string) => {
        for (const entry of [...handlers.values()]) if (entry.name === name) entry.handler(payload);
      }),
      register: jest.fn((name: string, handler: (payload: string) => void) => {
        const token = `token-${++tokens}`;
        handlers.set(token, { name, handler });
        return token;
      }),
      unregister: jest.fn((_name: string, token: string) => {
        handlers.delete(token);
      }),
    },
    ConfigManager: { getServiceConfig: () => ({}), getAppConfig: () => ({}) },
    Lang: {},
    ...parts,
    // A test that gives half a service knows which half its subject calls.
    QzInstances: services as Partial<HostServices>,
  };
  globalThis.qzHost = host;
  return host;
}

/** The addresses that the host was asked to open, one after the other. */
export const openedPages = () =>
  jest.mocked(globalThis.qzHost.QzInstances.tov_kitestack!.goPage).mock.calls.map(([{ page }]) => page);

/** What it was asked to tell the user. */
export const toasts = () =>
  jest.mocked(globalThis.qzHost.QzInstances.tov_sys!.toast).mock.calls.map(([{ message }]) => message);
