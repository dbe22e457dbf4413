import { StyleSheet } from 'react-native';
import { texts } from '#/common/texts';
import { isRTL } from '#/host/platform';
import { NavigatorItem } from './NavigatorItem';
import backIcon from './res/general_top_icon_back_normal.png';

export interface BackButtonProps {
  tintColor?: string;
  onPress: () => void;
}

/** The arrow that leaves a screen. */
export function BackButton({ tintColor, onPress }: BackButtonProps) {
  return (
    <NavigatorItem
      accessibilityLabel={texts.back}
      image={backIcon}
      tintColor={tintColor}
      style={{ image: isRTL() ? styles.mirrored : undefined }}
      callback={onPress}
    />
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
