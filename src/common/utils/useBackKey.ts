import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes Android's back key from the screens below, while there is something to do with it. */
export function useBackKey(press: (() => void) | undefined): void {
  const onPress = useEffectEvent(() => press?.());
  const isTaken = press !== undefined;
  useEffect(() => {
    if (!isTaken) return undefined;
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress();
      return true;
    });
    return () => backKey.remove();
  }, [isTaken]);
}
