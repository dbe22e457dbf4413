import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface ItemGroupProps {
  title?: string;
  children: ReactNode;
}

/** Rows that belong together, under their title. */
export function ItemGroup({ title, children }: ItemGroupProps) {
  return (
    <View style={styles.group}>
      <QZText accessibilityRole="header" style={styles.title}>
        {title}
      </QZText>
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 10 },
  title: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    color: StaticColor.COLOR4,
    fontSize: FontSize.CHARACTER6,
  },
  rows: {
    backgroundColor: StaticColor.COLOR7,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: StaticColor.COLOR9,
  },
});
