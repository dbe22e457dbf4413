import { StyleSheet } from 'react-native';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import { PictureEntry, Subtitle, TitleLine, type RowProps } from './rowParts';

export interface ItemBigAvatarProps extends RowProps<ItemBigAvatarProps> {
  avatar?: Picture;
  defaultSource?: Picture;
  title?: string;
  /** Follows the title on its line. */
  firstSubtitle?: string;
  secondSubtitle?: string;
}

/** A round picture with two texts on one line and, when there is one, a third below. */
export function ItemBigAvatar(props: ItemBigAvatarProps) {
  const { avatar, defaultSource, title, firstSubtitle, secondSubtitle } = props;
  return (
    <PictureEntry
      row={props}
      picture={<Image circle source={avatar} defaultSource={defaultSource} style={styles.picture} />}
    >
      <TitleLine title={title} subtitle={firstSubtitle} />
      {secondSubtitle ? <Subtitle>{secondSubtitle}</Subtitle> : null}
    </PictureEntry>
  );
}

const styles = StyleSheet.create({ picture: { width: 50, height: 50 } });
