import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { InSight } from '#/common/utils/InSight';
import { useArrival } from '#/common/utils/secondTap';
import { isRTL, NATIVE_DRIVER } from '#/host/platform';
import { Color } from './Color';
import { TitleContext } from './ScreenTitle';
import { useReadingPlace } from './useReadingPlace';

const SLIDE = 220;

export interface StackCardProps {
  children: ReactNode;
  /** The first card is there from the start, and stays; later ones slide in and out. */
  first: boolean;
  /** Lies under another card that stays. */
  covered: boolean;
  leaving: boolean;
  onGone: () => void;
}

/** One screen of the stack with its way in and out. A covered card stays as it is under the next one. */
export function StackCard({ children, first, covered, leaving, onGone }: StackCardProps) {
  const [away] = useState(() => new Animated.Value(first ? 0 : 1));
  const { width } = useWindowDimensions();
  const isInSight = !covered && !leaving;
  const { title, place, readOn } = useReadingPlace(!isInSight);
  useArrival(!first && !leaving);

  const rest = useEffectEvent(() => (leaving ? onGone() : readOn()));
  useEffect(() => {
    if (first) return undefined;
    const slide = Animated.timing(away, {
      toValue: leaving ? 1 : 0,
      duration: SLIDE,
      useNativeDriver: NATIVE_DRIVER,
    });
    slide.start(({ finished }) => finished && rest());
    return () => slide.stop();
  }, [away, first, leaving]);

  const showAgain = useEffectEvent(readOn);
  useEffect(() => (covered ? () => showAgain() : undefined), [covered]);

  const translateX = away.interpolate({ inputRange: [0, 1], outputRange: [0, isRTL() ? -width : width] });
  return (
    <Animated.View
      {...place}
      style={[styles.card, { transform: [{ translateX }], pointerEvents: isInSight ? 'auto' : 'none' }]}
    >
      <InSight value={isInSight}>
        <TitleContext value={title}>{children}</TitleContext>
      </InSight>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, backgroundColor: Color.color7 },
});
