import { I18nManager, Platform } from 'react-native';

/*
 * Which phone the code runs on. The browser is none: there the host says which one it plays. The toolkit's
 * own flag cannot serve, because the bundler replaces it by a constant.
 */

export function isIOS(): boolean {
  return Platform.OS === 'web' ? globalThis.qzHost.played?.os === 'ios' : Platform.OS === 'ios';
}

export function isRTL(): boolean {
  return Platform.OS === 'web' ? globalThis.qzHost.played?.rtl === true : I18nManager.isRTL;
}

/** Animations can leave the script thread on a phone only. */
export const NATIVE_DRIVER = Platform.OS !== 'web';
