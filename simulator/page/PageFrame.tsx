import { frameAddress } from '../phone/frameAddress';
import type { OpenPage, Settings } from '../phone/Phone';

interface Props {
  page: OpenPage;
  settings: Settings;
  keep: (frame: HTMLIFrameElement | null) => void;
}

/**
 * A component's page: a window of its own that loads the bundle afresh, as on the phone. What a bundle reads
 * only while it loads (platform, direction, window size) starts it again when it changes.
 */
export function PageFrame({ page, settings, keep }: Props) {
  const { os, rtl, size, language, fontLevel } = settings;
  return (
    <iframe
      key={[os, rtl, size, language, fontLevel].join()}
      ref={keep}
      title={page.componentId}
      src={frameAddress(page.id, page.componentId)}
    />
  );
}

/** The phone's back key: it closes an open dialog, else asks the page. Tells whether somebody took it. */
export function pressBack(frame: HTMLIFrameElement): boolean {
  const { contentDocument, contentWindow } = frame;
  if (!contentDocument || !contentWindow) return false;
  // One that fades away is closed already.
  const takesKeys = (modal: Element) => contentWindow.getComputedStyle(modal).pointerEvents !== 'none';
  if ([...contentDocument.querySelectorAll('[aria-modal=true]')].some(takesKeys)) {
    contentDocument.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    return true;
  }
  return !contentWindow.dispatchEvent(new Event('hardwareBackPress', { cancelable: true }));
}

/** Pages learn of the app's way to the background and back by their visibility. */
export function setBackground({ contentDocument }: HTMLIFrameElement, away: boolean) {
  if (!contentDocument) return;
  Object.defineProperty(contentDocument, 'visibilityState', {
    configurable: true,
    value: away ? 'hidden' : 'visible',
  });
  contentDocument.dispatchEvent(new Event('visibilitychange'));
}
