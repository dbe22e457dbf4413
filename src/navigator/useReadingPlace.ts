import { useRef } from 'react';
import { AccessibilityInfo, type NativeSyntheticEvent, type Text, type View } from 'react-native';

type Place = Parameters<typeof AccessibilityInfo.sendAccessibilityEvent>[0];

/** Where a screen reader reads on when a screen has opened, or shows again: at what it has pressed there, or the title. */
export function useReadingPlace() {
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
    // Android's readers click without a touch, those of iOS touch, and keys move the focus.
    place: { ref: screen, onTouchStart: keep, onClickCapture: keep, onFocus: keep },
  };
}
