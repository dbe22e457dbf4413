import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableHighlight,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { fromOtherEdge } from '#/tabview/fromOtherEdge';

export interface SwipeRowProps {
  width: number;
  buttonText: string;
  onPress: () => void;
  /** A row that cannot be swiped is closed. */
  enabled?: boolean;
  children: ReactNode;
}

/** A row of a list that can be swiped aside: then the button shows that waits behind its end. */
export function SwipeRow({ width, buttonText, onPress, enabled = true, children }: SwipeRowProps) {
  const strip = useRef<ScrollView>(null);
  const length = useRef(width);
  const offset = useRef(0);

  const slideTo = (to: number) => {
    if (Math.abs(to - offset.current) < 1) return;
    strip.current?.scrollTo({ x: fromOtherEdge(to, length.current, width) });
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = fromOtherEdge(nativeEvent.contentOffset.x, length.current, width);
  };
  // A drag may end in a glide, which ends between the two places again.
  const settle = () => {
    const room = length.current - width;
    slideTo(offset.current > room / 2 ? room : 0);
  };
  const close = useEffectEvent(() => slideTo(0));
  useEffect(() => {
    if (!enabled) close();
  }, [enabled]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      overScrollMode="never"
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      scrollEnabled={enabled}
      scrollEventThrottle={16}
      style={[styles.strip, { width }]}
      onContentSizeChange={(contentWidth) => {
        length.current = contentWidth;
      }}
      onScroll={follow}
      onScrollEndDrag={settle}
      onMomentumScrollEnd={settle}
    >
      <View style={{ width }}>{children}</View>
      <TouchableHighlight
        accessibilityRole="button"
        aria-hidden={!enabled}
        disabled={!enabled}
        underlayColor="#b54342"
        style={styles.button}
        onPress={() => {
          slideTo(0);
          onPress();
        }}
      >
        <QZText style={styles.text}>{buttonText}</QZText>
      </TouchableHighlight>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    paddingHorizontal: 16,
    backgroundColor: StaticColor.COLOR16,
  },
  text: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER14 },
});
