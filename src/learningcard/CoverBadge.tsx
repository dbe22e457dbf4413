import { StyleSheet, Text, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { isRTL } from '#/host/platform';
import badge from './res/sm_bg.png';

/** A badge with a short text in the upper corner of a cover. */
export function CoverBadge({ text }: { text: string }) {
  const width = isRTL() ? 60 : 44;
  return (
    <View style={[styles.badge, { width }]}>
      <Image style={[styles.picture, { width }]} source={badge} />
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, end: 0, height: 22 },
  picture: { position: 'absolute', height: 22, borderTopEndRadius: 5 },
  text: { color: StaticColor.COLOR7, fontSize: 9, lineHeight: 18, textAlign: 'center' },
});
