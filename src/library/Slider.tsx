import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isRTL } from '#/host/platform';

const STEP = 0.1;

export interface SliderProps {
  /** From 0 to 1. */
  value: number;
  onValueChange: (value: number) => void;
  accessibilityLabel?: string;
}

/** A value to set by touching or dragging along a track. */
export function Slider({ value, onValueChange, accessibilityLabel }: SliderProps) {
  const [width, setWidth] = useState(0);
  const change = (wanted: number) => onValueChange(Math.min(1, Math.max(0, wanted)));
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (width > 0) change(isRTL() ? 1 - nativeEvent.locationX / width : nativeEvent.locationX / width);
  };
  const filled = `${value * 100}%` as const;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(value * 100) }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        change(value + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
      }
      style={styles.slider}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
    >
      {/* Places are told from the view under the finger: that must be the whole slider. */}
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.filled, { width: filled }]} />
        <View style={[styles.knob, { start: filled }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 40, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, backgroundColor: StaticColor.COLOR11 },
  filled: { height: 4, borderRadius: 2, backgroundColor: StaticColor.COLOR14 },
  knob: {
    position: 'absolute',
    top: -8,
    width: 20,
    height: 20,
    marginStart: -10,
    borderRadius: 10,
    backgroundColor: StaticColor.COLOR7,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
