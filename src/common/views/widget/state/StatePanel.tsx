import {
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useAnnouncement } from '#/common/utils/InSight';
import { replacing } from '#/common/utils/secondTap';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';

/** In what the panels of several packages differ. */
export interface StatePanelLook {
  picture: StyleProp<ImageStyle>;
  title?: StyleProp<TextStyle>;
  message?: StyleProp<TextStyle>;
  button?: StyleProp<ViewStyle>;
  buttonText?: StyleProp<TextStyle>;
}

export interface StatePanelProps {
  look: StatePanelLook;
  picture?: number;
  title?: string;
  message?: string;
  /** A panel has a button when it has a text for it. */
  buttonText?: string;
  onPress?: (event: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of a page's content: a picture, a heading, a line below it, and perhaps a button. */
export function StatePanel({ look, picture, title, message, buttonText, onPress, style }: StatePanelProps) {
  useAnnouncement(title);
  return (
    <View style={[styles.panel, style]}>
      <Image source={picture} resizeMode="contain" style={look.picture} />
      <QZText style={[styles.text, look.title]}>{title}</QZText>
      <QZText style={[styles.text, look.message]}>{message}</QZText>
      {buttonText ? (
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.button, look.button]}
          onPress={onPress && replacing(onPress)}
        >
          <QZText numberOfLines={1} style={look.buttonText}>
            {buttonText}
          </QZText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
});
