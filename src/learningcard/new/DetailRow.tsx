import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface DetailRowProps {
  /** Below another one, which stands at the foot of the card already. */
  second?: boolean;
  children: ReactNode;
}

/** What stands side by side at the foot of a card, one part at each end. */
export function DetailRow({ second, children }: DetailRowProps) {
  return <View style={[styles.row, second ? styles.second : styles.first]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 4 },
  first: { marginTop: 'auto' },
  second: { marginTop: 4 },
});
