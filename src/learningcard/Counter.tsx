import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Image, type Picture } from '#/common/views/widget/image/Image';

export interface CounterProps {
  text: string;
  /** What a screen reader says, where the text is too short for it. */
  accessibilityLabel?: string;
  /** Without an icon its place stays empty. */
  icon?: Picture;
  defaultIcon?: Picture;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small icon and what it counts. */
export function Counter({
  text,
  accessibilityLabel,
  icon,
  defaultIcon,
  iconSize = 12,
  style,
  textStyle,
}: CounterProps) {
  return (
    <View style={[styles.counter, style]}>
      <Image style={{ width: iconSize, height: iconSize }} source={icon} defaultSource={defaultIcon} />
      <QZText accessibilityLabel={accessibilityLabel} style={[styles.text, textStyle]} numberOfLines={1}>
        {text}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { flexShrink: 1 },
});
