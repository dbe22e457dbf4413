import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { texts } from '#/common/texts';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface DialogButtonsProps {
  buttonPositive?: string;
  buttonNegative?: string;
  onPositive: () => void;
  onNegative: () => void;
}

/** The two answers at a dialog's lower edge. */
export function DialogButtons({
  buttonPositive = texts.ok,
  buttonNegative = texts.cancel,
  onPositive,
  onNegative,
}: DialogButtonsProps) {
  return (
    <View style={styles.buttons}>
      <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onNegative}>
        <QZText style={styles.negative}>{buttonNegative}</QZText>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPositive}>
        <QZText style={styles.positive}>{buttonPositive}</QZText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: StaticColor.COLOR9 },
  button: { flex: 1, alignItems: 'center', padding: 14 },
  negative: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER13, textAlign: 'center' },
  positive: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER13, textAlign: 'center' },
});
