import { StyleSheet, Text } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import { PictureEntry, Title, type RowProps } from './rowParts';

export interface ItemDoubleSubtitleProps extends RowProps<ItemDoubleSubtitleProps> {
  pic?: Picture;
  defaultSource?: Picture;
  title?: string;
  firstSubtitle?: string;
  secondSubtitle?: string;
}

/** A picture with a title over two small lines, which keep their places when they are empty. */
export function ItemDoubleSubtitle(props: ItemDoubleSubtitleProps) {
  const { pic, defaultSource, title, firstSubtitle, secondSubtitle } = props;
  return (
    <PictureEntry
      row={props}
      picture={<Image source={pic} defaultSource={defaultSource} style={styles.picture} />}
    >
      <Title>{title}</Title>
      <Text numberOfLines={1} style={styles.small}>
        {firstSubtitle}
      </Text>
      <Text numberOfLines={1} style={styles.small}>
        {secondSubtitle}
      </Text>
    </PictureEntry>
  );
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50 },
  small: { marginTop: 4, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER8 },
});
