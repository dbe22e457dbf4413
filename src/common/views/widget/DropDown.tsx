import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

const DIMMED = 'rgba(0, 0, 0, 0.5)';

export interface DropDownProps {
  visible: boolean;
  /** Where the content begins, from the window's top. It moves up as far as it must to end within the window. */
  top: number;
  /** Dims the page above the content, too. */
  dimsAll?: boolean;
  /** The back key, or a press on anything that takes none itself. */
  onClose: () => void;
  children: ReactNode;
}

/** Lets its content drop down over the page, which is dimmed from there on. */
export function DropDown({ visible, top, dimsAll, onClose, children }: DropDownProps) {
  return (
    <Modal transparent animationType="none" visible={visible} onRequestClose={onClose}>
      <Pressable accessible={false} style={[styles.window, dimsAll ? styles.dimmed : null]} onPress={onClose}>
        <View style={[styles.clear, { height: top }]} />
        <View style={[styles.rest, dimsAll ? null : styles.dimmed]}>{children}</View>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  clear: { flexShrink: 1 },
  rest: { flexGrow: 1 },
  dimmed: { backgroundColor: DIMMED },
});
