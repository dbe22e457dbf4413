import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Image, type Picture } from '#/common/views/widget/image/Image';

export interface CounterProps {
  text: string;
  /** Without an icon its place stays empty. */
  icon?: Picture;
  defaultIcon?: Picture;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small icon and what it counts. */
export function Counter({ text, icon, defaultIcon, style, textStyle }: CounterProps) {
  return (
    <View style={[styles.counter, style]}>
      <Image style={styles.icon} source={icon} defaultSource={defaultIcon} />
      <QZText style={[styles.text, textStyle]} numberOfLines={1}>
        {text}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1 },
});
