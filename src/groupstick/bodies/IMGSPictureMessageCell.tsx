import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Toast } from '#/common/views/widget/Toast';
import { isIOS } from '#/host/platform';
import { previewPictures, startGallery } from '#/host/viewers';
import { findAddress, keptAddress } from '../addresses';
import { perMessage } from '../perMessage';
import { readBody } from '../readBody';
import { texts } from '../texts';
import type { BodyProps } from './BodyProps';
import { displaySize } from './displaySize';
import { IMGSImageView } from './IMGSImageView';

const readPicture = perMessage(({ content }) => readBody(content, 'img')?.attributes);

/** A picture, which the host shows in full after a tap. */
export function IMGSPictureMessageCell({ message, whileBusy }: BodyProps) {
  const window = useWindowDimensions();
  const picture = readPicture(message);
  if (!picture) return <View style={styles.picture} />;
  const { src, width, height, fullimage, mime, size } = picture;

  const openPicture = async () => {
    const uri = keptAddress(message, 'origin') || (await whileBusy(findAddress(message, 'origin', src)));
    if (!uri) throw new Error('The picture has no address');
    if (isIOS()) return previewPictures([uri], 1);
    const thumbUri = keptAddress(message, 'thumbnail') || undefined;
    if (!fullimage) return startGallery([{ type: 'image', thumbUri, uri }]);
    const largeUri =
      keptAddress(message, 'large') || (await whileBusy(findAddress(message, 'large', src, { size: 720 })));
    if (!largeUri) throw new Error('The picture has no large form');
    return startGallery([
      { type: 'original', largeWidth: width, largeHeight: height, thumbUri, largeUri, originalUri: uri },
    ]);
  };
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={texts.message.open}
      style={styles.picture}
      onPress={() => void openPicture().catch(() => Toast.show(texts.message.openPictureFailed))}
    >
      <IMGSImageView
        message={message}
        src={src}
        imageSize={240}
        mime={mime}
        fileSize={Number(size)}
        style={displaySize(width, height, window.width)}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'flex-start', margin: 10 } });
