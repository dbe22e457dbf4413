import AsyncStorage from '@react-native-async-storage/async-storage';

/*
 * Key-value storage, which all components on the phone share. It holds copies of what services answered: a
 * copy that cannot be read counts as missing, and one that cannot be written is left out.
 */

export async function readStored(key: string): Promise<unknown> {
  try {
    const text = await AsyncStorage.getItem(key);
    return text === null ? undefined : (JSON.parse(text) as unknown);
  } catch (error) {
    console.warn(`Nothing usable is stored under ${key}`, error);
    return undefined;
  }
}

export async function keep(key: string, value: unknown): Promise<void> {
  try {
    await AsyncStorage.setItem(key, JSON.stringify(value));
  } catch (error) {
    console.warn(`${key} was not stored`, error);
  }
}

export async function forget(key: string): Promise<void> {
  try {
    await AsyncStorage.removeItem(key);
  } catch (error) {
    console.warn(`${key} is still stored`, error);
  }
}
