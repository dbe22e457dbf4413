import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { createFollowUp } from '#/common/utils/createFollowUp';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ModalWindow } from '#/common/views/widget/ModalWindow';
import { Veil } from '#/common/views/widget/Veil';
import { UIConfig } from '#/skin/UIConfig';

export interface DialogHandle {
  show: () => void;
  dismiss: () => void;
}

export interface DialogProps {
  ref?: Ref<DialogHandle>;
  title?: string;
  /** A sheet along the window's lower edge instead of a box in its middle. */
  atBottom?: boolean;
  /** Makes the area beside the panel a button of this name, for a panel that has none to close it. */
  closeLabel?: string;
  /** Built anew each time the dialog opens. What `dismiss` is given runs once the dialog has gone. */
  children?: ReactNode | ((dismiss: (then?: () => void) => void) => ReactNode);
}

/** A panel over the page: mounted hidden, opened by `show()`, closed by a press beside it or the back key. */
export function Dialog({ ref, title, atBottom, closeLabel, children }: DialogProps) {
  const [open, setOpen] = useState(false);
  const [followUp] = useState(createFollowUp);
  const dismiss = (then?: () => void) => {
    setOpen(false);
    followUp.set(then);
  };
  // An answer counts also where the dialog goes with its owner.
  useEffect(() => followUp.run, [followUp]);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), dismiss: () => setOpen(false) }), []);
  return (
    <ModalWindow fades visible={open} onRequestClose={() => dismiss()} onDismiss={followUp.run}>
      <View style={[styles.frame, atBottom ? styles.atBottom : styles.inMiddle]}>
        <Veil
          accessibilityLabel={closeLabel}
          style={[StyleSheet.absoluteFill, styles.veil]}
          onPress={() => dismiss()}
        />
        <View
          accessibilityViewIsModal={!closeLabel}
          style={[styles.panel, atBottom ? styles.sheet : styles.box]}
        >
          <QZText accessibilityRole="header" style={styles.title}>
            {title}
          </QZText>
          {typeof children === 'function' ? children(dismiss) : children}
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  inMiddle: { justifyContent: 'center', padding: 40 },
  atBottom: { justifyContent: 'flex-end' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { maxHeight: '80%', backgroundColor: StaticColor.COLOR7 },
  box: { borderRadius: 8 },
  sheet: {
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    paddingBottom: UIConfig.HOMEBAR_HEIGHT,
  },
  title: { padding: 16, fontSize: FontSize.CHARACTER4, textAlign: 'center' },
});
