import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';

/** Orders and filters side by side, in places of equal width. */
export function SortBar({ children }: { children: ReactNode }) {
  return (
    <View style={styles.bar}>
      {Children.map(children, (item) => (
        <View style={styles.place}>{item}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 44,
    backgroundColor: StaticColor.COLOR7,
    borderBottomWidth: 1,
    borderBottomColor: StaticColor.COLOR9,
  },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
});
