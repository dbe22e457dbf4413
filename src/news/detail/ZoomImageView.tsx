import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { useTimers } from '#/common/utils/useTimers';
import { Image } from '#/common/views/widget/image/Image';
import { gripOf, moved, tapped, WHOLE, type Grip } from './zoom';

/** Two taps within this time (ms) are one double tap. */
const DOUBLE_TAP = 250;
/** A finger that moves less far (in points) taps. */
const SLACK = 6;

export interface ZoomImageViewProps {
  uri: string | null;
  accessibilityLabel?: string;
  onTap?: () => void;
  onLongPress?: () => void;
  /** Tells whether fingers move the picture itself, and nothing around it. */
  onZoom: (isZoomed: boolean) => void;
}

/** A picture that fits its place, and that two fingers or a double tap enlarge. */
export function ZoomImageView({ uri, accessibilityLabel, onTap, onLongPress, onZoom }: ZoomImageViewProps) {
  const [zoom, setZoom] = useState(WHOLE);
  const [isHeld, setHeld] = useState(false);
  const box = useRef<View>(null);
  const size = useRef({ width: 0, height: 0, middle: { x: 0, y: 0 } });
  const grip = useRef<Grip>(gripOf([], { x: 0, y: 0 }));
  const hasTapped = useRef(false);
  const runLater = useTimers();

  const isZoomed = zoom.scale > 1;
  const tell = useEffectEvent(onZoom);
  useEffect(() => tell(isZoomed || isHeld), [isZoomed, isHeld]);

  const measure = () =>
    box.current?.measureInWindow((_x, y, width, height) => {
      // Sideways it fills the window, once it is there.
      size.current = { width, height, middle: { x: width / 2, y: y + height / 2 } };
    });

  const gripIn = ({ nativeEvent }: GestureResponderEvent) => gripOf(nativeEvent.touches, size.current.middle);

  const tap = (event: GestureResponderEvent) => {
    const isSecond = hasTapped.current;
    hasTapped.current = !isSecond;
    if (isSecond) {
      const at = gripOf([event.nativeEvent], size.current.middle);
      return setZoom((current) => tapped(current, at, size.current));
    }
    runLater(() => {
      if (hasTapped.current) onTap?.();
      hasTapped.current = false;
    }, DOUBLE_TAP);
  };

  return (
    <View
      ref={box}
      style={styles.box}
      onLayout={measure}
      onStartShouldSetResponderCapture={(event) => {
        grip.current = gripIn(event);
        return grip.current.fingers > 1;
      }}
      onMoveShouldSetResponderCapture={(event) => {
        const { x, y } = gripIn(event);
        return isZoomed && Math.hypot(x - grip.current.x, y - grip.current.y) > SLACK;
      }}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        grip.current = gripIn(event);
        setHeld(true);
        // Keeps Android's own scrolling away.
        return true;
      }}
      onResponderMove={(event) => {
        const [from, to] = [grip.current, gripIn(event)];
        grip.current = to;
        setZoom((current) => moved(current, from, to, size.current));
      }}
      onResponderRelease={() => setHeld(false)}
      onResponderTerminate={() => setHeld(false)}
    >
      <Pressable
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
        style={styles.box}
        onPress={tap}
        onLongPress={onLongPress}
      >
        <Image
          source={{ uri }}
          resizeMode="contain"
          style={[
            styles.picture,
            { transform: [{ translateX: zoom.x }, { translateY: zoom.y }, { scale: zoom.scale }] },
          ]}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1, width: '100%' },
});
