import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface DetailRowProps {
  /** Close below what stands above it, not at the foot of its card. */
  follows?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands side by side on a card, one part at each end. What finds no room beside the other goes below it. */
export function DetailRow({ follows, style, children }: DetailRowProps) {
  return <View style={[styles.row, follows ? styles.next : styles.foot, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 4,
  },
  foot: { marginTop: 'auto' },
  next: { marginTop: 4 },
});
