import { StyleSheet, Text, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { isRTL } from '#/host/platform';
import badge from './res/sm_bg.png';

/** A badge with a short text in the upper corner of a cover. */
export function CoverBadge({ text }: { text: string }) {
  const turned = isRTL();
  return (
    <View style={[styles.badge, turned && styles.wide]}>
      <Image style={[styles.picture, turned && styles.mirrored]} source={badge} resizeMode="stretch" />
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: 44,
    height: 22,
    borderTopEndRadius: 5,
    overflow: 'hidden',
  },
  wide: { width: 60 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // Its fold lies at the edge of the cover.
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { color: StaticColor.COLOR7, fontSize: 9, lineHeight: 18, textAlign: 'center' },
});
