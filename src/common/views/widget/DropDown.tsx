import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWindow } from './ModalWindow';
import { Veil } from './Veil';

export interface DropDownProps {
  visible: boolean;
  /** Where the content begins, from the window's top. It moves up as far as it must to end within the window. */
  top: number;
  /** Dims the page above the content, too. */
  dimsAll?: boolean;
  /** How dark the page becomes, up to 1. */
  shade?: number;
  /** Comes and goes gently. */
  fades?: boolean;
  /** The back key, or a press on anything that takes none itself. */
  onClose: () => void;
  children: ReactNode;
}

/** Lets its content drop down over the page, which is dimmed from there on. */
export function DropDown({ visible, top, dimsAll, shade = 0.5, fades, onClose, children }: DropDownProps) {
  const dimmed = { backgroundColor: `rgba(0, 0, 0, ${shade})` };
  return (
    <ModalWindow visible={visible} fades={fades} onRequestClose={onClose}>
      <Veil style={[styles.window, dimsAll ? dimmed : null]} onPress={onClose}>
        <View style={[styles.clear, { height: top }]} />
        <View style={[styles.rest, dimsAll ? null : dimmed]}>{children}</View>
      </Veil>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  clear: { flexShrink: 1 },
  rest: { flexGrow: 1 },
});
