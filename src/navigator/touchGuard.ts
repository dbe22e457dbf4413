import type { ViewProps } from 'react-native';
import { takeTouch } from '#/common/utils/secondTap';

/** For the root of a page. It hears of each touch before all views in it, those in windows included. */
export const touchGuard: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent }) => !takeTouch(nativeEvent.pageX, nativeEvent.pageY),
};
