import { Pressable, StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from './texts';

interface MoreBarProps {
  /** Of the text under a finger; without one, it dims. */
  pressedColor?: string;
  onPress: () => void;
}

/** The way to more, below the items of a phone. */
export function MoreBar({ pressedColor, onPress }: MoreBarProps) {
  const pressedStyle = pressedColor ? { color: pressedColor } : styles.dim;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${LangComponent.more}${LangComponent.pushButton}`}
      style={styles.bar}
      onPress={onPress}
    >
      {({ pressed }) => <QZText style={[styles.text, pressed && pressedStyle]}>{LangComponent.more}</QZText>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    borderTopWidth: 0.5,
    borderTopColor: StaticColor.COLOR9,
  },
  text: { color: StaticColor.COLOR2, fontSize: 12 },
  dim: { opacity: 0.2 },
});
