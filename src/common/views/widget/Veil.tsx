import { Pressable, type PressableProps } from 'react-native';

/**
 * Takes the presses beside a window's content. With a name it is a button; without one nobody who listens, or goes by
 * keys, stumbles over it.
 */
export function Veil(props: PressableProps) {
  const isButton = Boolean(props.accessibilityLabel);
  return (
    <Pressable
      {...props}
      accessible={isButton}
      accessibilityRole={isButton ? 'button' : undefined}
      tabIndex={isButton ? 0 : -1}
    />
  );
}
