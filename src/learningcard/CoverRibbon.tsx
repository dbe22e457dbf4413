import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';

/** A band with a short text over the foot of a cover. */
export function CoverRibbon({ text }: { text: string }) {
  return (
    <View style={styles.ribbon}>
      <QZText style={styles.text} numberOfLines={1}>
        {text}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingHorizontal: 4,
    borderBottomStartRadius: 5,
    borderBottomEndRadius: 5,
    backgroundColor: '#00000066',
  },
  text: { color: StaticColor.COLOR7, fontSize: 10, lineHeight: 14, textAlign: 'center' },
});
