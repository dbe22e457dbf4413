import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { nativeModule } from '#/host/nativeModules';
import { isIOS } from '#/host/platform';

/**
 * Tells whether the keyboard is there, and how much room a page leaves for it along its lower edge. Android makes the
 * window smaller by itself. Without a keyboard, iOS has a bar of its own there.
 */
export function useKeyboard() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const when = isIOS() ? 'Will' : 'Did';
    const subscriptions = [
      Keyboard.addListener(`keyboard${when}Show`, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(event.endCoordinates.height);
      }),
      Keyboard.addListener(`keyboard${when}Hide`, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(0);
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  const ownBar = nativeModule('RNSkinImageLoader')?.bottomPadding ?? 0;
  return { isKeyboardShow: height > 0, room: isIOS() ? height || ownBar : 0 };
}
