import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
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
  countStyle?: StyleProp<TextStyle>;
}

/** Says that there is something new, and how much. */
export function Badge({ type, value, show, style, countStyle }: BadgeProps) {
  if (value === undefined) return show ? <View style={[styles.dot, style]} /> : null;
  const big = type === Badge.BIG;
  return (
    <View style={[styles.badge, big ? styles.big : null, style]}>
      <QZText style={[styles.count, big ? styles.bigCount : null, countStyle]}>
        {value > MOST_SHOWN ? `${MOST_SHOWN}+` : value}
      </QZText>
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
    minHeight: 14,
    paddingHorizontal: 3,
    borderRadius: 99,
    backgroundColor: StaticColor.COLOR13,
  },
  big: { minWidth: 18, minHeight: 18, paddingHorizontal: 5 },
  count: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER8 },
  bigCount: { fontSize: FontSize.CHARACTER6 },
});
