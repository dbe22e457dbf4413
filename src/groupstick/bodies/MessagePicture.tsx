import { Pressable, type ImageStyle } from 'react-native';
import { Toast } from '#/common/views/widget/Toast';
import { goPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { previewPictures, startGallery } from '#/host/viewers';
import { findAddress, keptAddress, type Attached } from '../addresses';
import { texts } from '../texts';
import type { BodyProps } from './BodyProps';
import { IMGSImageView } from './IMGSImageView';

interface MessagePictureProps extends Pick<BodyProps, 'whileBusy'> {
  picture: Attached;
  size: Required<Pick<ImageStyle, 'width' | 'height'>>;
  /** A page to open instead of the picture. */
  link?: string;
}

/** A picture, which the host shows in full after a tap. */
export function MessagePicture({ picture, size, link, whileBusy }: MessagePictureProps) {
  const open = async () => {
    if (link) return void goPage(link);
    const uri = keptAddress(picture, 'origin') || (await whileBusy(findAddress(picture, 'origin')));
    if (!uri) throw new Error('The picture has no address');
    if (isIOS()) return previewPictures([uri], 1);
    const thumbUri = keptAddress(picture, 'thumbnail') || undefined;
    if (!picture.fullimage) return startGallery([{ type: 'image', thumbUri, uri }]);
    const largeUri =
      keptAddress(picture, 'large') || (await whileBusy(findAddress(picture, 'large', { size: 720 })));
    if (!largeUri) throw new Error('The picture has no large form');
    const { width: largeWidth, height: largeHeight } = picture;
    return startGallery([
      { type: 'original', largeWidth, largeHeight, thumbUri, largeUri, originalUri: uri },
    ]);
  };
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={texts.message.open}
      onPress={() => void open().catch(() => Toast.show(texts.message.openPictureFailed))}
    >
      <IMGSImageView picture={picture} imageSize={240} style={size} />
    </Pressable>
  );
}
