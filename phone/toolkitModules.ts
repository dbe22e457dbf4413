import { network, type Emit, type Services } from './network';
import type { NativeViews } from './NativeViews';
import type { Screen } from './screens';

// Without it the toolkit takes the time from the engine's own clock.
const MISSING = 'NativePerformanceCxx';
// Of Android's status bar; on iOS the page lies behind it.
const STATUS_BAR = { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 };

interface NativeSide {
  screen: Screen;
  places: NativeViews['places'];
  emit: Emit;
  complain: (text: string) => void;
  soon: (work: () => void) => void;
  services?: Services | undefined;
}

/** The toolkit's own modules. Most take what they are told and say nothing. */
export function nativeModules({ screen, places, emit, complain, soon, services }: NativeSide) {
  const constants = constantsOf(screen);
  const special: Readonly<Record<string, object>> = {
    ...network(screen.os, emit, services),
    NativeDOMCxx: places,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeMicrotasksCxx: { queueMicrotask: soon },
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => complain(message),
    },
  };
  return (name: string): unknown =>
    name === MISSING ? null : (special[name] ?? quietModule(constants[name] ?? {}));
}

function quietModule(constants: unknown, loud: Readonly<Record<string | symbol, unknown>> = {}) {
  return new Proxy(loud, {
    get: (_module, operation) =>
      loud[operation] ?? (() => (operation === 'getConstants' ? constants : undefined)),
  });
}

/** Every animation is over at once; the toolkit then draws the views where it has left them. */
const animations = quietModule(
  {},
  {
    startAnimatingNode: (
      _id: number,
      _value: number,
      { toValue }: { toValue?: number },
      end: (result: object) => void,
    ) => void setTimeout(end, 0, { finished: true, value: toValue }),
  },
);

function constantsOf({ width, height, scale, fontScale, rtl }: Screen): Readonly<Record<string, unknown>> {
  const window = { width, height, scale, fontScale };
  const pixels = { ...window, width: width * scale, height: height * scale, densityDpi: 160 * scale };
  return {
    DeviceInfo: {
      Dimensions: {
        window,
        screen: window,
        windowPhysicalPixels: pixels,
        screenPhysicalPixels: pixels,
      },
    },
    I18nManager: { isRTL: rtl, doLeftAndRightSwapInRTL: true, localeIdentifier: 'zh_CN' },
    PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 3 } },
    SettingsManager: { settings: {} },
    SourceCode: { scriptURL: 'file:///bundles/component.js' },
    StatusBarManager: STATUS_BAR,
  };
}
