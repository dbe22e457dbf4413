import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { useArrival } from '#/common/utils/secondTap';
import { isRTL, NATIVE_DRIVER } from '#/host/platform';
import { Color } from './Color';

const SLIDE = 220;

export interface StackCardProps {
  children: ReactNode;
  /** The first card is there from the start, and stays; later ones slide in and out. */
  first: boolean;
  /** Lies under another card, also while that one leaves: a second tap is not meant for this one. */
  covered: boolean;
  leaving: boolean;
  onGone: () => void;
}

/** One screen of the stack with its way in and out. A covered card stays as it is under the next one. */
export function StackCard({ children, first, covered, leaving, onGone }: StackCardProps) {
  const [away] = useState(() => new Animated.Value(first ? 0 : 1));
  const { width } = useWindowDimensions();
  useArrival(!leaving);

  useEffect(() => {
    if (first) return undefined;
    const slide = Animated.timing(away, {
      toValue: leaving ? 1 : 0,
      duration: SLIDE,
      useNativeDriver: NATIVE_DRIVER,
    });
    slide.start(({ finished }) => {
      if (finished && leaving) onGone();
    });
    return () => slide.stop();
    // The way out begins when the card is told to leave, whoever hears of its end.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [away, first, leaving]);

  const translateX = away.interpolate({ inputRange: [0, 1], outputRange: [0, isRTL() ? -width : width] });
  return (
    <Animated.View
      aria-hidden={covered || leaving}
      style={[
        styles.card,
        { transform: [{ translateX }], pointerEvents: covered || leaving ? 'none' : 'auto' },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, backgroundColor: Color.color7 },
});
