import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import * as FontSize from '#/skin/FontSize';
import { EMPTY_PICTURE_TOP } from '../sizes';

export interface EmptyViewProps {
  title?: string;
  imageSource?: number;
  imageStyle?: StyleProp<ImageStyle>;
}

/** Says why a screen or a list has nothing to show. */
export function EmptyView({ title, imageSource, imageStyle }: EmptyViewProps) {
  return (
    <View style={styles.container}>
      <Image source={imageSource} resizeMode="stretch" style={[styles.image, imageStyle]} />
      <QZText style={styles.title}>{title}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', backgroundColor: StaticColor.COLOR7 },
  image: { width: 60, height: 60, marginTop: EMPTY_PICTURE_TOP },
  title: { marginTop: 10, marginHorizontal: 20, textAlign: 'center', fontSize: FontSize.CHARACTER13 },
});
