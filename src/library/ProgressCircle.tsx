import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isRTL } from '#/host/platform';

export interface ProgressCircleProps {
  /** From 0 to 1. */
  progress: number;
  size?: number;
  borderWidth?: number;
  color?: string;
  unfilledColor?: string;
}

/** A ring that fills clockwise from its top. */
export function ProgressCircle({
  progress,
  size = 40,
  borderWidth = 4,
  color = StaticColor.COLOR14,
  unfilledColor = StaticColor.COLOR11,
}: ProgressCircleProps) {
  const ring = { width: size, height: size, borderRadius: size / 2, borderWidth };
  const half = { width: size / 2, height: size };
  // A phone turns "left" and "right" round with the reading direction, and the ring would come apart.
  const [left, borderRightColor] = isRTL()
    ? (['end', 'borderStartColor'] as const)
    : (['start', 'borderEndColor'] as const);
  // Each half of the ring is a window on a half ring that turns into it.
  const arc = (share: number) => ({
    ...ring,
    borderColor: 'transparent',
    borderTopColor: color,
    [borderRightColor]: color,
    transform: [{ rotate: `${45 + 180 * (Math.min(1, Math.max(0, share)) - 1)}deg` }],
  });
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(progress * 100) }}
      style={{ width: size, height: size }}
    >
      <View style={[styles.layer, ring, { borderColor: unfilledColor }]} />
      <View style={[styles.window, half, { [left]: size / 2 }]}>
        <View style={[styles.layer, { [left]: -size / 2 }, arc(progress * 2)]} />
      </View>
      <View style={[styles.window, half, styles.turned, { [left]: 0 }]}>
        <View style={[styles.layer, { [left]: -size / 2 }, arc(progress * 2 - 1)]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0 },
  window: { position: 'absolute', top: 0, overflow: 'hidden' },
  turned: { transform: [{ rotate: '180deg' }] },
});
