import { StyleSheet, View, type ViewProps } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface ProgressBarProps extends ViewProps {
  /** The filled share, from 0 to 1; less or more is drawn as one of these, and no number as 0. */
  progress?: number;
  /** Without it the bar is as wide as its place. */
  width?: number;
  height?: number;
  borderWidth?: number;
  borderRadius?: number;
  color?: string;
  unfilledColor?: string;
}

export function ProgressBar({
  progress,
  width,
  height = 6,
  borderWidth = 0,
  borderRadius = height / 2,
  color = StaticColor.COLOR14,
  unfilledColor = StaticColor.COLOR11,
  style,
  ...props
}: ProgressBarProps) {
  const share = Math.min(Math.max(Number(progress) || 0, 0), 1);
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(share * 100) }}
      {...props}
      style={[
        styles.bar,
        { width, height, borderWidth, borderRadius, borderColor: color, backgroundColor: unfilledColor },
        style,
      ]}
    >
      <View style={[styles.filled, { width: `${share * 100}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  filled: { flex: 1 },
});
