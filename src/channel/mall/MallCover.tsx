import type { ImageStyle, StyleProp } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import type { MallCardItem } from './MallCardItem';
import audioCover from './res/ele_rm_res_img_audio_default.png.png';
import usualCover from './res/ele_rm_res_img_default.png';

const AUDIO = '$RA0102';

interface MallCoverProps {
  item: MallCardItem;
  style: StyleProp<ImageStyle>;
}

export function MallCover({ item: { cover, resource_type }, style }: MallCoverProps) {
  return (
    <Image
      source={{ uri: cover }}
      defaultSource={resource_type?.code === AUDIO ? audioCover : usualCover}
      style={style}
    />
  );
}
