import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface PageSlotProps {
  children: ReactNode;
  start: number;
  width: number;
  current: boolean;
}

/** The place of one page in the pager's strip. */
export const PageSlot = memo(function PageSlot({ children, start, width, current }: PageSlotProps) {
  return (
    <View aria-hidden={!current} style={[styles.slot, { start, width }]}>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ slot: { position: 'absolute', top: 0, bottom: 0 } });
