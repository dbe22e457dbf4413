import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useArrival } from '#/common/utils/secondTap';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ModalWindow } from '#/common/views/widget/ModalWindow';
import { Veil } from '#/common/views/widget/Veil';
import { isIOS } from '#/host/platform';
import { TitleContext } from '#/navigator/ScreenTitle';
import { useReadingPlace } from '#/navigator/useReadingPlace';
import { UIConfig } from '#/skin/UIConfig';

export interface SidePanelProps {
  width: number;
  /** Of what the panel leaves free. */
  color?: string;
  /** A press beside the panel. */
  onRequestClose: () => void;
  /** Another panel lies over this one. */
  isCovered?: boolean;
  /** It lies over another panel. */
  isOver?: boolean;
  children: ReactNode;
}

export interface SideDrawerProps extends SidePanelProps {
  visible: boolean;
  onDismiss?: () => void;
  /**
   * A second panel, over the first. It is no window of its own: iOS would show no dialog of the drawer, such as one
   * that a late answer opens, beside it.
   */
  over?: ReactNode;
}

/** A white panel along the window's end, over the page. The back key closes it, too. */
export function SideDrawer({ visible, onDismiss, over, ...panel }: SideDrawerProps) {
  return (
    <ModalWindow visible={visible} onRequestClose={panel.onRequestClose} onDismiss={onDismiss}>
      <SidePanel {...panel} isCovered={Boolean(over)} />
      {over}
    </ModalWindow>
  );
}

export function SidePanel({ width, color, onRequestClose, isCovered, isOver, children }: SidePanelProps) {
  useArrival(true);
  const { title, place, readOn } = useReadingPlace(isCovered);
  const goOn = useEffectEvent(readOn);
  // A window takes a screen reader along, a panel over another one does not.
  useEffect(() => {
    if (isOver) goOn();
  }, [isOver]);
  useEffect(() => (isCovered ? () => goOn() : undefined), [isCovered]);
  return (
    <View {...place} style={[styles.window, { backgroundColor: color }]}>
      <Veil style={styles.rest} onPress={onRequestClose} />
      <View accessibilityViewIsModal onAccessibilityEscape={onRequestClose} style={[styles.panel, { width }]}>
        <TitleContext value={title}>{children}</TitleContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  rest: { flex: 1 },
  panel: {
    paddingTop: isIOS() ? UIConfig.STATUSBAR_HEIGHT : 0,
    paddingBottom: UIConfig.HOMEBAR_HEIGHT,
    backgroundColor: StaticColor.COLOR7,
  },
});
