import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';

/** The frame around the fields of this folder. */
export const { frame } = StyleSheet.create({
  frame: {
    padding: 10,
    borderWidth: 1,
    borderColor: StaticColor.COLOR8,
    borderRadius: 4,
    backgroundColor: StaticColor.COLOR7,
  },
});
