import { useCallback } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { useAnswer } from '#/common/utils/useAnswer';
import { Image } from '#/common/views/widget/image/Image';
import { findAddress, keptAddress, type Attached } from '../addresses';
import gifBadge from './res/card_giftip.png';
import normalPicture from './res/general_picture_normal.png';

/** Larger moving pictures (in bytes) show as a still. */
const LARGEST_GIF = 1024 * 1024;

interface IMGSImageViewProps {
  picture: Attached;
  /** In pixels. */
  imageSize: number;
  placeholder?: number;
  style: StyleProp<ImageStyle>;
}

/** A picture that a message names. */
export function IMGSImageView({
  picture,
  imageSize,
  placeholder = normalPicture,
  style,
}: IMGSImageViewProps) {
  const isGIF = picture.mime === 'gif';
  const isStill = isGIF && Number(picture.size) > LARGEST_GIF;
  const ask = useCallback(() => {
    const form = { size: isGIF ? undefined : imageSize, suffix: isStill ? '&size=160&ext=jpg' : '' };
    return findAddress(picture, 'thumbnail', form);
  }, [picture, imageSize, isGIF, isStill]);
  const uri = useAnswer(ask) ?? keptAddress(picture, 'thumbnail');
  return (
    <View>
      <Image source={{ uri }} defaultSource={placeholder} style={style} />
      {isStill && uri ? <Image source={gifBadge} style={styles.badge} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', end: 0, bottom: 0, width: 22, height: 13 },
});
