import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import { ProgressBar } from '#/common/views/widget/progressbar/ProgressBar';
import { PictureEntry, Subtitle, Title, type RowProps } from './rowParts';

export interface ItemPicTitleProgressProps extends RowProps<ItemPicTitleProgressProps> {
  pic?: Picture;
  defaultSource?: Picture;
  title?: string;
  subtitle?: string;
  /** From 0 to 1. */
  progress?: number;
  /** The row shows that it is pressed even where nothing listens. */
  clickable?: boolean;
}

/** A picture with a title over a subtitle, and how far the thing has come. */
export function ItemPicTitleProgress(props: ItemPicTitleProgressProps) {
  const { pic, defaultSource, title, subtitle, progress, clickable } = props;
  return (
    <PictureEntry
      row={props}
      clickable={clickable}
      picture={<Image source={pic} defaultSource={defaultSource} style={styles.picture} />}
      end={
        <ProgressBar
          progress={progress}
          width={57}
          height={6}
          borderWidth={0}
          borderRadius={3}
          color={StaticColor.COLOR14}
          unfilledColor={StaticColor.COLOR11}
          style={styles.bar}
        />
      }
    >
      <Title>{title}</Title>
      <Subtitle>{subtitle}</Subtitle>
    </PictureEntry>
  );
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50 },
  bar: { marginStart: 18 },
});
