import { StyleSheet, View } from 'react-native';
import { Button } from '#/common/views/widget/button/Button';
import { Avatar } from '#/common/views/widget/image/Avatar';
import type { Picture } from '#/common/views/widget/image/Image';
import { DARK_TINT, PictureEntry, Subtitle, Title, type RowProps } from './rowParts';

export interface ItemAvatarTitleButtonProps extends RowProps<ItemAvatarTitleButtonProps> {
  avatar?: Picture;
  defaultSource?: Picture;
  title?: string;
  subtitle?: string;
  buttonText?: string;
  /** Gets the row's whole properties, as `onItemClick` does. */
  onButtonClick?: (row: ItemAvatarTitleButtonProps) => void;
}

/** A person or group with a title over a subtitle, and a button for what can be done with it. */
export function ItemAvatarTitleButton(props: ItemAvatarTitleButtonProps) {
  const { avatar, defaultSource, title, subtitle, buttonText } = props;
  return (
    <PictureEntry
      row={props}
      tint={DARK_TINT}
      picture={<Avatar type="default" size={50} source={avatar} defaultSource={defaultSource} />}
      end={
        <View style={styles.button}>
          <Button text={buttonText} onPress={() => props.onButtonClick?.(props)} />
        </View>
      }
    >
      <Title>{title}</Title>
      <Subtitle>{subtitle}</Subtitle>
    </PictureEntry>
  );
}

const styles = StyleSheet.create({ button: { marginStart: 18 } });
