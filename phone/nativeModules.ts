import { network, type Emit } from './network';

const WINDOW = { width: 390, height: 800, scale: 3, fontScale: 1 };
const PIXELS = { width: 1170, height: 2400, scale: 3, fontScale: 1, densityDpi: 480 };

const CONSTANTS: Readonly<Record<string, unknown>> = {
  DeviceInfo: {
    Dimensions: {
      window: WINDOW,
      screen: WINDOW,
      windowPhysicalPixels: PIXELS,
      screenPhysicalPixels: PIXELS,
    },
  },
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 3 } },
  SettingsManager: { settings: {} },
  SourceCode: { scriptURL: 'file:///bundles/component.js' },
};

// Without it the toolkit takes the time from the engine's own clock.
const MISSING = 'NativePerformanceCxx';

interface NativeSide {
  os: 'android' | 'ios';
  emit: Emit;
  complain: (text: string) => void;
  soon: (work: () => void) => void;
}

/** The toolkit's own modules. Most take what they are told and say nothing. */
export function nativeModules({ os, emit, complain, soon }: NativeSide) {
  const special: Readonly<Record<string, object>> = {
    ...network(os, emit),
    NativeMicrotasksCxx: { queueMicrotask: soon },
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => complain(message),
    },
  };
  return (name: string): unknown =>
    name === MISSING ? null : (special[name] ?? quietModule(CONSTANTS[name] ?? {}));
}

function quietModule(constants: unknown) {
  return new Proxy(
    {},
    { get: (_module, operation) => () => (operation === 'getConstants' ? constants : undefined) },
  );
}
