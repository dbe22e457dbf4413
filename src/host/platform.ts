import { Dimensions, I18nManager, Platform } from 'react-native';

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

/** Of all phones and tablets of iOS, only those with a notch are more than twice as high as wide. */
export function hasNotch(): boolean {
  const { width, height } = Dimensions.get('window');
  return isIOS() && Math.max(width, height) > 2 * Math.min(width, height);
}

/** Of a phone's window the shorter side is never that long. */
const LEAST_OF_TABLET = 600;

export function isTablet(): boolean {
  const { width, height } = Dimensions.get('window');
  return Math.min(width, height) >= LEAST_OF_TABLET;
}

/** Animations can leave the script thread on a phone only. */
export const NATIVE_DRIVER = Platform.OS !== 'web';

/** Only iOS tells when a modal window has gone, and only there it matters. */
export const TELLS_DISMISSAL = Platform.OS === 'ios';
