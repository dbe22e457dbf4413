import { isValidElement, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Image, type Picture } from '#/common/views/widget/image/Image';

/** What may stand before the label of a row: a picture, or a view of the owner's. */
export type LabelIconSource = Picture | ReactElement;

export function LabelIcon({ icon }: { icon: LabelIconSource }) {
  return isValidElement(icon) ? icon : <Image source={icon} style={styles.icon} />;
}

const styles = StyleSheet.create({ icon: { width: 14, height: 14, marginEnd: 8 } });
