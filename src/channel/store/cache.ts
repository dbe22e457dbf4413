import AsyncStorage from '@react-native-async-storage/async-storage';
import { keep, readStored } from '#/common/utils/storage';
import { pageParams } from '#/host/pageUri';

/** Beginnings of the keys under which the channel stores what the services answered. */
export const CacheTag = {
  CHANNEL_LIST: 'channel-list',
  CHANNEL_SECTIONS: 'channel-sections-',
  CHANNEL_TAGS: 'channel-tags-',
  RESOURCE_POOL_TAGS: 'resource-pool-tags',
  CHANNEL_RESOURCE: 'channel-resources-',
  RESOURCE_POOL_RESOURCES: 'resource-pool-resources',
  CHANNEL_TAG_FILTER_SHOW: 'channel_tag_filter_show',
  CHANNEL_TAG_FILTER_SHOW_FIRSRT: 'channel_tag_filter_show_firsrt',
} as const;

/** What is stored under a key, null for nothing. Rejects what cannot be read, unlike `readStored`. */
export async function getCache(key: string): Promise<unknown> {
  const text = await AsyncStorage.getItem(key);
  return text === null ? null : JSON.parse(text);
}

/** The names of copies do not tell whose channels they are of. With the key of another app a page has none. */
const hasCopies = () => !pageParams().app_key;

export const readCopy = (key: string): Promise<unknown> =>
  hasCopies() ? readStored(key) : Promise.resolve(undefined);

export const keepCopy = (key: string, value: unknown): Promise<void> =>
  hasCopies() ? keep(key, value) : Promise.resolve();
