import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import { Button, BUTTON_TEXT_STYLE, type ButtonProps } from '#/common/views/widget/button/Button';

export interface ImageButtonProps extends ButtonProps {
  text?: string;
  image?: Picture;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A button with an icon before its text. */
export function ImageButton({ image, imageStyle, ...props }: ImageButtonProps) {
  const { text, textStyle, disabled, disabledTextStyle } = props;
  return (
    <Button
      {...props}
      text={
        <View style={styles.content}>
          <Image source={image} resizeMode="contain" style={[styles.image, imageStyle]} />
          <QZText
            numberOfLines={1}
            style={[styles.label, BUTTON_TEXT_STYLE, textStyle, disabled ? disabledTextStyle : null]}
          >
            {text}
          </QZText>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  image: { width: 17, height: 17, marginEnd: 8 },
  label: { flexShrink: 1 },
});
