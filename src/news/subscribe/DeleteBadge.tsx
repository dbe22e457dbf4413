import { useEffect, useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity } from 'react-native';
import { format } from '#/common/utils/textTable';
import { Image } from '#/common/views/widget/image/Image';
import { NATIVE_DRIVER } from '#/host/platform';
import picture from '../res/general_avatar_icon_delete_normal.png';
import { texts } from '../texts';

export interface DeleteBadgeProps {
  name?: string;
  /** Fades in and takes taps. */
  isActive: boolean;
  /** How far down it stands. */
  top: number;
  onPress: () => void;
}

/** Takes a section out of those that were chosen. */
export function DeleteBadge({ name, isActive, top, onPress }: DeleteBadgeProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isActive ? 1 : 0;
    Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: NATIVE_DRIVER }).start();
  }, [opacity, isActive]);
  return (
    <Animated.View
      aria-hidden={!isActive}
      style={[styles.badge, { top, opacity, pointerEvents: isActive ? 'auto' : 'none' }]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={format(texts.accessible.removeSection, name)}
        hitSlop={8}
        onPress={onPress}
      >
        <Image source={picture} style={styles.picture} />
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', end: 1 },
  picture: { width: 20, height: 20 },
});
