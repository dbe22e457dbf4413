import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isIOS } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';

export interface SideDrawerProps {
  visible: boolean;
  width: number;
  /** Of what the drawer leaves free. */
  color?: string;
  /** The back key, or a press beside the drawer. */
  onRequestClose: () => void;
  onDismiss?: () => void;
  children: ReactNode;
}

/** A white panel along the window's end, over the page. */
export function SideDrawer({ width, color, children, ...window }: SideDrawerProps) {
  return (
    <Modal transparent animationType="none" {...window}>
      <View style={[styles.window, { backgroundColor: color }]}>
        <Pressable accessible={false} style={styles.rest} onPress={window.onRequestClose} />
        <View accessibilityViewIsModal style={[styles.panel, { width }]}>
          {children}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: 'row' },
  rest: { flex: 1 },
  panel: {
    paddingTop: isIOS() ? UIConfig.STATUSBAR_HEIGHT : 0,
    paddingBottom: UIConfig.HOMEBAR_HEIGHT,
    backgroundColor: StaticColor.COLOR7,
  },
});
