import { createContext, use, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the screen or tab around something is the one that shows. */
export const InSight = createContext(true);

/** Has a screen reader say what has come without a press of its own, once it is in sight. */
export function useAnnouncement(text: string | undefined) {
  const isInSight = use(InSight);
  useEffect(() => {
    if (isInSight && text) AccessibilityInfo.announceForAccessibility(text);
  }, [isInSight, text]);
}
