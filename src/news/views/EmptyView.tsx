import { StyleSheet, useWindowDimensions, View, type ImageStyle, type StyleProp } from 'react-native';
import { useAnnouncement } from '#/common/utils/InSight';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import * as FontSize from '#/skin/FontSize';

export interface EmptyViewProps {
  title?: string;
  imageSource?: number;
  imageStyle?: StyleProp<ImageStyle>;
}

/** Says why a screen or a list has nothing to show. */
export function EmptyView({ title, imageSource, imageStyle }: EmptyViewProps) {
  useAnnouncement(title);
  const marginTop = Math.floor(useWindowDimensions().height / 7);
  return (
    <View style={styles.container}>
      <Image source={imageSource} resizeMode="stretch" style={[styles.image, { marginTop }, imageStyle]} />
      <QZText style={styles.title}>{title}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', backgroundColor: StaticColor.COLOR7 },
  image: { width: 60, height: 60 },
  title: { marginTop: 10, marginHorizontal: 20, textAlign: 'center', fontSize: FontSize.CHARACTER13 },
});
