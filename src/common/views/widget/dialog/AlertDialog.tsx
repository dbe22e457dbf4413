import type { Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Dialog, type DialogHandle } from './Dialog';
import { DialogButtons } from './DialogButtons';

export interface AlertDialogProps {
  ref?: Ref<DialogHandle>;
  title?: string;
  message: string;
  buttonPositive?: string;
  buttonNegative?: string;
  onPositive?: () => void;
  /** Asks along the window's lower edge instead of in its middle. */
  atBottom?: boolean;
}

/** Asks for a confirmation: mounted hidden, opened by `show()`. */
export function AlertDialog(props: AlertDialogProps) {
  const { ref, title, message, onPositive, buttonPositive, buttonNegative, atBottom } = props;
  return (
    <Dialog ref={ref} title={title} atBottom={atBottom}>
      {(dismiss) => (
        <>
          <ScrollView alwaysBounceVertical={false}>
            <QZText style={[styles.message, title ? styles.underTitle : null]}>{message}</QZText>
          </ScrollView>
          <DialogButtons
            buttonPositive={buttonPositive}
            buttonNegative={buttonNegative}
            onNegative={() => dismiss()}
            onPositive={() => dismiss(onPositive)}
          />
        </>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  message: { padding: 24, color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER14, textAlign: 'center' },
  underTitle: { paddingTop: 0 },
});
