import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { isRTL } from '#/host/platform';
import badge from './res/sm_bg.png';

/** A badge with a short text in the upper corner of a cover. */
export function CoverBadge({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const turned = isRTL();
  return (
    <View style={[styles.badge, turned && styles.wide, style]}>
      <Image style={[styles.picture, turned && styles.mirrored]} source={badge} resizeMode="stretch" />
      <QZText style={styles.text} numberOfLines={1}>
        {text}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    end: 0,
    minWidth: 44,
    maxWidth: '100%',
    borderTopEndRadius: 5,
    overflow: 'hidden',
  },
  wide: { minWidth: 60 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // Its fold lies at the edge of the cover.
  mirrored: { transform: [{ scaleX: -1 }] },
  text: {
    marginHorizontal: 3,
    marginBottom: 4,
    color: StaticColor.COLOR7,
    fontSize: 9,
    lineHeight: 18,
    textAlign: 'center',
  },
});
