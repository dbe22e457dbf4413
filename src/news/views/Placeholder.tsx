import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';

/** Makes the page of a screen that is still to be built. */
export function placeholder(name: string) {
  return function Placeholder() {
    return (
      <View style={styles.page}>
        <QZText style={styles.text}>{`这里将显示${name}`}</QZText>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { color: StaticColor.COLOR4 },
});
