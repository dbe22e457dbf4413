import { Image, StyleSheet, TouchableOpacity } from 'react-native';

export interface PictureButtonProps {
  picture: number;
  /** For screen readers. */
  label: string;
  selected?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** A button at an end of the bar along a page's lower edge. */
export function PictureButton({ picture, label, selected, disabled, onPress }: PictureButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected }}
      disabled={disabled}
      style={[styles.button, disabled ? styles.disabled : null]}
      onPress={onPress}
    >
      <Image source={picture} style={styles.picture} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 60, height: 60 },
  disabled: { opacity: 0.3 },
  picture: { width: 30, height: 30 },
});
