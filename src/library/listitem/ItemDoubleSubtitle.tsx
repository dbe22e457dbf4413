import { StyleSheet } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import { PictureEntry, Subtitle, Title, type RowProps } from './rowParts';

export interface ItemDoubleSubtitleProps extends RowProps<ItemDoubleSubtitleProps> {
  pic?: Picture;
  defaultSource?: Picture;
  title?: string;
  firstSubtitle?: string;
  secondSubtitle?: string;
}

/** A picture with a title over two small lines. */
export function ItemDoubleSubtitle(props: ItemDoubleSubtitleProps) {
  const { pic, defaultSource, title, firstSubtitle, secondSubtitle } = props;
  return (
    <PictureEntry
      row={props}
      picture={<Image source={pic} defaultSource={defaultSource} style={styles.picture} />}
    >
      <Title>{title}</Title>
      <Subtitle gap={4} style={styles.small}>
        {firstSubtitle}
      </Subtitle>
      <Subtitle gap={4} style={styles.small}>
        {secondSubtitle}
      </Subtitle>
    </PictureEntry>
  );
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50 },
  small: { fontSize: FontSize.CHARACTER8 },
});
