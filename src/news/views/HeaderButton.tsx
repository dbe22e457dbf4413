import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import { RNSkinImage } from '#/skin/RNSkinImage';

export interface HeaderButtonProps {
  /** One of the component's own, or the name of a picture of the skin. */
  picture: number | string;
  accessibilityLabel: string;
  onPress: () => void;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A button on the right of a screen's header. */
export function HeaderButton({ picture, accessibilityLabel, onPress, children }: HeaderButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={styles.button}
      onPress={onPress}
    >
      {typeof picture === 'number' ? (
        <Image source={picture} style={styles.picture} />
      ) : (
        <RNSkinImage skinInfo={{ imageName: picture }} style={styles.picture} />
      )}
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
  picture: { width: 30, height: 30 },
});
