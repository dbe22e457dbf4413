import { NativeModules } from 'react-native';

/** Native modules that the host app registers with the toolkit; any of them may be missing. */
export interface HostNativeModules {
  AppLauncher?: {
    isInstalled?(packageName: string): Promise<{ result: boolean }>;
    /** iOS. */
    open?(address: string): void;
  };
}

export function nativeModule<Name extends keyof HostNativeModules>(name: Name): HostNativeModules[Name] {
  return (NativeModules as HostNativeModules)[name];
}
