import { readFileSync } from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';
import memoize from 'lodash/memoize.js';
import type { Host } from '../src/host/contract';
import { createHost } from '../simulator/phone/createHost';
import { Phone } from '../simulator/phone/Phone';
import { engineTimers } from './engineTimers';
import type { Services } from './network';
import { nativeModules } from './toolkitModules';
import { NativeViews } from './NativeViews';
import { screenNamed } from './screens';

export interface Native {
  host: Host;
  views: NativeViews;
  /** What the host app and the linked packages register with the toolkit. */
  modules: Record<string, unknown>;
}

export interface PageOptions {
  /** The name of a window, which says the system too. */
  on: string;
  address: string;
  bundle?: string | undefined;
  /** Whether the bundle loads before there is a page to open: the host is there when the root starts. */
  ahead?: boolean;
  /** What the root gets. */
  props?: object;
  /** What earlier visits have stored. */
  stored?: Map<string, string> | undefined;
  /** What answers the page, in place of the sample services. */
  services?: Services;
  /** Changes what the page finds on the native side, before its bundle loads. */
  prepare?: (native: Native) => void;
}

interface Callables {
  RCTDeviceEventEmitter?: () => { emit: (event: string, payload: unknown) => void };
}

export const BUNDLES = path.resolve(import.meta.dirname, '../build/bundles');
// On a phone, native code throws errors of the page's own engine. Here they come from another. And a phone's engine
// makes no regular expressions of other kinds than its own, such as those with names for their groups.
const AS_ON_PHONES = new vm.Script(`{
  const isInstance = Function.prototype[Symbol.hasInstance];
  const value = function (it) {
    return isInstance.call(this, it) || (this === Error && Boolean(it?.stack));
  };
  Object.defineProperty(Error, Symbol.hasInstance, { value });
  delete RegExp[Symbol.species];
}`);
const STOP = new vm.Script('RN$stopSurface(1)');
/** Many pages share a bundle. */
const bundleIn = memoize((file: string) => new vm.Script(readFileSync(file, 'utf8'), { filename: file }));
// Turns of the script engine, as a busy machine gets little done in any time. A news shows 300 ms after its answer.
const QUIET_TURNS = 14;
const TURN = 30;

/** Opens a page as a phone does: loads its bundle into a script engine of its own and starts the root. */
export function startPage(options: PageOptions) {
  const page = loadPage(options);
  page.start();
  return page;
}

/** Only loads the bundle. */
export function loadPage(options: PageOptions) {
  const {
    on,
    address,
    bundle,
    ahead = false,
    props = {},
    stored = new Map<string, string>(),
    services,
    prepare,
  } = options;
  const screen = screenNamed(on);
  const notes: string[] = [];
  const warnings: string[] = [];
  const errors: string[] = [];
  const note = (...parts: unknown[]) => void notes.push(parts.map(textOf).join(' '));
  const warn = (...parts: unknown[]) => void warnings.push(parts.map(textOf).join(' '));
  const complain = (...parts: unknown[]) => void errors.push(parts.map(textOf).join(' '));
  // An error that nobody catches would end the host app.
  const guard =
    <Arguments extends unknown[]>(work: (...given: Arguments) => void) =>
    (...given: Arguments) => {
      try {
        work(...given);
      } catch (error) {
        complain(error);
      }
    };

  const phone = new Phone('http://phone');
  phone.change({ language: screen.language });
  phone.open(address);
  const [page] = phone.snapshot().pages;
  if (!page) throw new Error(`${address} is no page`);
  const { played, ...host } = createHost(phone, page);
  const views = new NativeViews(screen, complain);
  const native: Native = {
    host,
    views,
    modules: { ...played?.nativeModules, RNAsyncStorage: storage(stored) },
  };
  prepare?.(native);

  const callables: Callables = {};
  const modules = nativeModules({
    screen,
    places: views.places,
    emit: (event, payload) => callables.RCTDeviceEventEmitter?.().emit(event, payload),
    complain,
    soon: (work) => queueMicrotask(guard(work)),
    services,
  });
  const timers = engineTimers(guard);
  const engine = vm.createContext({
    console: { ...console, log() {}, info: note, debug() {}, warn, error: complain },
    ...timers.operations,
    nativeFabricUIManager: views.manager,
    nativeModuleProxy: native.modules,
    // The toolkit asks here first, for the modules of the host and of linked packages, too.
    __turboModuleProxy: (name: string) => (name in native.modules ? native.modules[name] : modules(name)),
    // Of the views that a host may have, it lacks the one for texts: the page draws them, and can be looked at.
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'IMCGroupStickRichText',
    RN$Bridgeless: true,
    // Else the toolkit brings promises of its own.
    HermesInternal: { hasPromise: () => true },
    RN$registerCallableModule: (name: keyof Callables, create: Callables[typeof name]) => {
      callables[name] = create;
    },
    RN$handleException: (error: unknown) => {
      complain(error);
      return true;
    },
  });
  const giveHost = () => Object.assign(engine, { qzHost: native.host });
  if (!ahead) giveHost();
  const run = guard((script: vm.Script) => void script.runInContext(engine));
  run(AS_ON_PHONES);
  run(bundleIn(bundle ?? path.join(BUNDLES, screen.os, `${page.componentId}.js`)));
  const start = new vm.Script(
    `RN$AppRegistry.runApplication('QzReactProject', ${JSON.stringify({ rootTag: 1, initialProps: props, fabric: true })})`,
  );

  return {
    phone,
    /** What the log says of faults that are not the page's own. */
    notes,
    warnings,
    errors,
    views,
    timers: timers.running,
    start() {
      giveHost();
      run(start);
    },
    /** Takes the root away. It can start anew, as a host may that keeps the engine. */
    stop: () => run(STOP),
    /** Waits until the page has drawn nothing new for a while. */
    async settled() {
      for (let quiet = 0; quiet < QUIET_TURNS;) {
        const { drawn } = views;
        await new Promise((resolve) => setTimeout(resolve, TURN));
        quiet = views.drawn === drawn ? quiet + 1 : 0;
      }
    },
  };
}

/** Opens a page and presses the texts in turn, each time when nothing moves any more. */
export async function openPage(options: PageOptions, presses: readonly string[]) {
  const page = startPage(options);
  await page.settled();
  for (const text of presses) {
    await page.views.press(text);
    await page.settled();
  }
  return page;
}

function textOf(part: unknown): string {
  // The page's errors are no instances of this engine's.
  if (typeof part === 'object' && part && 'stack' in part) return String(part.stack).slice(0, 1000);
  return typeof part === 'string' ? part : JSON.stringify(part);
}

function storage(stored: Map<string, string>) {
  return {
    legacy_multiGet: (keys: string[]) => Promise.resolve(keys.map((key) => [key, stored.get(key) ?? null])),
    legacy_multiSet: (entries: [string, string][]) => {
      for (const [key, value] of entries) stored.set(key, value);
      return Promise.resolve();
    },
    legacy_multiRemove: (keys: string[]) => {
      for (const key of keys) stored.delete(key);
      return Promise.resolve();
    },
  };
}
