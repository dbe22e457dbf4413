import { StyleSheet, TouchableHighlight } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

/** The button at the end of a message. */
export function OutlineButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      hitSlop={10}
      underlayColor={StaticColor.COLOR8}
      style={styles.button}
      onPress={onPress}
    >
      <QZText style={styles.text}>{text}</QZText>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    marginTop: 5,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: StaticColor.COLOR14,
    borderRadius: 5,
    backgroundColor: StaticColor.COLOR7,
  },
  text: { color: StaticColor.COLOR3, fontSize: FontSize.CHARACTER6 },
});
