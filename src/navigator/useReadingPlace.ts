import { useRef } from 'react';
import { AccessibilityInfo, type NativeSyntheticEvent, type Text, type View } from 'react-native';

type Place = Parameters<typeof AccessibilityInfo.sendAccessibilityEvent>[0];

const stop = (event: NativeSyntheticEvent<unknown>) => event.stopPropagation();

/**
 * Where a screen reader reads on when a screen has opened, or shows again: at what it has pressed there, or the title.
 * A covered screen is out of its reach, and of that of keys.
 */
export function useReadingPlace(isCovered = false) {
  const screen = useRef<View>(null);
  const title = useRef<Text>(null);
  const pressed = useRef<Place>(undefined);
  const keep = ({ target }: NativeSyntheticEvent<unknown>) => {
    pressed.current = target;
  };
  const readOn = () => {
    const place = pressed.current?.isConnected ? pressed.current : (title.current ?? screen.current);
    if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
  };
  return {
    title,
    readOn,
    place: {
      ref: screen,
      'aria-hidden': isCovered,
      // Android's readers click without a touch, those of iOS touch, and keys move the focus.
      onTouchStart: keep,
      onFocus: keep,
      // Android lets keys move the focus to what is covered, and click there.
      onClickCapture: isCovered ? stop : keep,
    },
  };
}
