import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';

/** The white ground of a panel. That of the X look goes on below its last row. */
export const panelLooks = StyleSheet.create({
  classic: { backgroundColor: StaticColor.COLOR7 },
  x: {
    paddingBottom: 20,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: StaticColor.COLOR7,
  },
});
