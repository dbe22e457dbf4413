import { Image, type ImageProps } from 'react-native';
import { skinColors } from './skinColors';
import { skinPictures } from './skinPictures';

export interface RNSkinImageProps extends Pick<ImageProps, 'style' | 'resizeMode' | 'capInsets'> {
  skinInfo: {
    imageName: string;
    /** The colour to draw for a skin that lacks the picture. */
    fallbackColorKey?: string;
  };
}

/** A picture of the skin. Only iOS keeps its edges (`capInsets`) unstretched. */
export function RNSkinImage({ skinInfo, style, ...props }: RNSkinImageProps) {
  const { imageName, fallbackColorKey = '' } = skinInfo;
  const picture = skinPictures[imageName];
  return (
    <Image
      {...props}
      source={picture}
      style={[style, picture ? null : { backgroundColor: skinColors[fallbackColorKey] }]}
    />
  );
}
