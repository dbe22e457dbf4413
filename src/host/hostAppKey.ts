import { needed } from './hostAnswer';
import { nativeModule } from './nativeModules';

interface AppKey {
  appKey: string;
  bizType?: string;
}

/** The key by which the learning services know the app, with the type of business. It belongs into no log. */
export const hostAppKey = () => needed('app key', readAppKey());

async function readAppKey(): Promise<AppKey> {
  const key = await nativeModule('AppKeyModule')?.getKey();
  if (!key?.appKey) throw new Error('AppKeyModule is missing or has none');
  return key;
}
