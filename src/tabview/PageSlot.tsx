import { memo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface PageSlotProps {
  children: ReactNode;
  width: number;
  /** How far the page stands from its own place. */
  shift: number;
  inView: boolean;
}

/** The place of one page: empty until it comes into view for the first time, filled ever after. */
export const PageSlot = memo(function PageSlot({ children, width, shift, inView }: PageSlotProps) {
  const [built, setBuilt] = useState(inView);
  if (inView && !built) setBuilt(true);
  return (
    <View style={[styles.slot, { width }, shift ? { transform: [{ translateX: shift }] } : null]}>
      {built ? children : null}
    </View>
  );
});

const styles = StyleSheet.create({ slot: { flexGrow: 1 } });
