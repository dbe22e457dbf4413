/*
 * What sources import as `react-native` when they run in the browser: react-native-web, and the things that
 * it lacks. The host object of the frame stands for the phone's native side.
 */
import { createElement, type ReactNode } from 'react';
import {
  AccessibilityInfo as BrowserAccessibilityInfo,
  AppRegistry,
  InteractionManager,
  View,
} from 'react-native-web';

export * from 'react-native-web';
export { ActionSheetIOS, Alert } from './dialogs';
export { default as Image } from './Image';
export { default as Modal } from './Modal';
export { default as RefreshControl } from './RefreshControl';
export { default as ScrollView } from './ScrollView';
export { default as Text } from './Text';
export { default as TextInput } from './TextInput';

// Lists draw further rows as work for later. The browser would put that off for as long as a wheel turns.
InteractionManager.setDeadline(16);

export const AccessibilityInfo = {
  ...BrowserAccessibilityInfo,
  /** "focus" is all that sources send. */
  sendAccessibilityEvent(element: HTMLElement) {
    // What takes no focus by itself can still be given it.
    if (element.tabIndex < 0) element.tabIndex = -1;
    element.focus({ preventScroll: true });
  },
};

type BackKeyHandler = () => boolean | null | undefined;
let backKeyHandlers: readonly BackKeyHandler[] = [];

/** Asks the newest listener first, until one takes the key. */
export const BackHandler = {
  exitApp() {},
  addEventListener(_name: string, handler: BackKeyHandler) {
    backKeyHandlers = [handler, ...backKeyHandlers];
    return { remove: () => void (backKeyHandlers = backKeyHandlers.filter((other) => other !== handler)) };
  },
};

// The page that plays the phone sends this event, and reads whether somebody took it.
window.addEventListener('hardwareBackPress', (event) => {
  if (backKeyHandlers.some((handler) => handler())) event.preventDefault();
});

/** The phone's other apps: here they only show in the log. */
export const Linking = {
  openURL(url: string) {
    globalThis.qzHost.EventCenter.trigger('openURL', url);
    return Promise.resolve();
  },
};

export const Share = {
  sharedAction: 'sharedAction',
  dismissedAction: 'dismissedAction',
  share(content: { title?: string; message?: string; url?: string }) {
    globalThis.qzHost.EventCenter.trigger('share', JSON.stringify(content));
    return Promise.resolve({ action: Share.sharedAction });
  },
};

export const NativeModules = globalThis.qzHost?.played?.nativeModules ?? {};

export function requireNativeComponent(name: string): never {
  throw new Error(`${name} has no browser form: put a .web.tsx beside the widget`);
}

// Margins and paddings at a start or an end follow the toolkit's own direction, not that of the frame.
if (globalThis.qzHost?.played?.rtl) {
  AppRegistry.setWrapperComponentProvider(
    () =>
      function RightToLeft({ children }: { children?: ReactNode }) {
        return createElement(View, { dir: 'rtl', style: { flex: 1 } } as object, children);
      },
  );
}

/** The frame calls this once the bundle has registered its root, as the host does on a phone. */
Object.assign(globalThis, {
  runBundle: (rootTag: Element) =>
    AppRegistry.runApplication('QzReactProject', { rootTag: rootTag as unknown as number }),
});
