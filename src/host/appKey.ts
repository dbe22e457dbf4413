import { nativeModule } from './nativeModules';

/** The key by which the learning services know the app, and the type of business that goes with it. */
export async function hostAppKey(): Promise<{ appKey: string; bizType?: string }> {
  const keys = nativeModule('AppKeyModule');
  if (!keys) throw new Error('The host has no app key');
  return keys.getKey();
}
