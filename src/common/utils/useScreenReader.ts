import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Whether a screen reader reads the page out. The browser's toolkit says so always, because it cannot know. */
export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'web') return undefined;
    void AccessibilityInfo.isScreenReaderEnabled().then(setOn);
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => listener.remove();
  }, []);
  return isOn;
}
