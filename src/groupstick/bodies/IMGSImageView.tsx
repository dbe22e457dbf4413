import { useEffect, useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import { findAddress, keptAddress } from '../addresses';
import type { IMGSMessage } from '../messages';
import gifBadge from './res/card_giftip.png';
import normalPicture from './res/general_picture_normal.png';

/** Larger moving pictures (in bytes) show as a still. */
const LARGEST_GIF = 1024 * 1024;

interface IMGSImageViewProps {
  message: IMGSMessage;
  src?: string;
  /** In pixels. */
  imageSize: number;
  mime?: string;
  /** In bytes. */
  fileSize?: number;
  placeholder?: number;
  style: StyleProp<ImageStyle>;
}

/** The picture that a message names. */
export function IMGSImageView({
  message,
  src,
  imageSize,
  mime,
  fileSize = 0,
  placeholder = normalPicture,
  style,
}: IMGSImageViewProps) {
  const isGIF = mime === 'gif';
  const isStill = isGIF && fileSize > LARGEST_GIF;
  const [imageURL, setImageURL] = useState(() => keptAddress(message, 'thumbnail'));
  useEffect(() => {
    let isWanted = true;
    const form = { size: isGIF ? undefined : imageSize, suffix: isStill ? '&size=160&ext=jpg' : '' };
    void findAddress(message, 'thumbnail', src, form).then((address) => isWanted && setImageURL(address));
    return () => {
      isWanted = false;
    };
  }, [message, src, imageSize, isGIF, isStill]);
  return (
    <View>
      <Image source={{ uri: imageURL }} defaultSource={placeholder} style={style} />
      {isStill && imageURL ? <Image source={gifBadge} style={styles.badge} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', end: 0, bottom: 0, width: 22, height: 13 },
});
