import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

const MOST_SHOWN = 99;

export interface BadgeProps {
  type?: 'big';
  /** A count shows whatever `show` says. */
  value?: number;
  /** Shows a dot where there is no count. */
  show?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says that there is something new, and how much. */
export function Badge({ type, value, show, style }: BadgeProps) {
  if (value === undefined) return show ? <View style={[styles.dot, style]} /> : null;
  const big = type === Badge.BIG;
  return (
    <View style={[styles.badge, big ? styles.big : null, style]}>
      <Text style={[styles.count, big ? styles.bigCount : null]}>
        {value > MOST_SHOWN ? `${MOST_SHOWN}+` : value}
      </Text>
    </View>
  );
}

Badge.BIG = 'big' as const;

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: StaticColor.COLOR13 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 14,
    height: 14,
    paddingHorizontal: 3,
    borderRadius: 7,
    backgroundColor: StaticColor.COLOR13,
  },
  big: { minWidth: 18, height: 18, paddingHorizontal: 5, borderRadius: 9 },
  count: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER8, includeFontPadding: false },
  bigCount: { fontSize: FontSize.CHARACTER6 },
});
