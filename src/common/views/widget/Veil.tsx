import { Pressable, type PressableProps } from 'react-native';

/** Takes the presses beside a window's content. Who listens, or goes by keys, does not stumble over it. */
export function Veil(props: PressableProps) {
  return <Pressable {...props} accessible={false} tabIndex={-1} />;
}
