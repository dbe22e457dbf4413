import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

interface AppButtonProps {
  caption: string;
  /** Of its border and its caption. */
  accent: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Installs or opens an app; grows with its caption. */
export function AppButton({ caption, accent, style, onPress }: AppButtonProps) {
  return (
    <Pressable accessibilityRole="button" style={[styles.button, { borderColor: accent }, style]} onPress={onPress}>
      {({ pressed }) => (
        <>
          <Text style={[styles.caption, { color: accent }]} numberOfLines={1}>
            {caption}
          </Text>
          {pressed ? <View style={[StyleSheet.absoluteFill, styles.pressed]} /> : null}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    minWidth: 58,
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderWidth: 0.5,
    borderRadius: 3,
  },
  caption: { fontSize: 14, textAlign: 'center' },
  pressed: { borderRadius: 3, backgroundColor: 'rgba(0, 0, 0, .15)' },
});
