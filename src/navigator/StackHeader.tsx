import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isIOS, isRTL } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';
import { Color } from './Color';
import { Font } from './Font';
import { NavigatorItem } from './NavigatorItem';
import backIcon from './res/general_top_icon_back_normal.png';
import type { NavigationOptions } from './types';

export interface StackHeaderProps {
  options: NavigationOptions;
  /** Given on deeper screens, which can always be left. */
  onBack?: () => void;
}

export function StackHeader({ options, onBack }: StackHeaderProps) {
  const { title, headerLeft, headerRight, headerTintColor } = options;
  const back: ReactNode = onBack ? (
    <NavigatorItem
      image={backIcon}
      tintColor={headerTintColor}
      style={{ image: isRTL() ? styles.mirrored : undefined }}
      callback={onBack}
    />
  ) : null;
  return (
    <View style={[styles.header, isIOS() ? styles.belowStatusBar : null]}>
      <View style={styles.side}>{headerLeft ?? back}</View>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, headerTintColor ? { color: headerTintColor } : null]}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.end]}>{headerRight}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: UIConfig.APPBAR_HEIGHT,
    backgroundColor: Color.color7,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.color8,
  },
  belowStatusBar: {
    height: UIConfig.APPBAR_HEIGHT + UIConfig.STATUSBAR_HEIGHT,
    paddingTop: UIConfig.STATUSBAR_HEIGHT,
  },
  side: { flexDirection: 'row', alignItems: 'center', flexBasis: 0, flexGrow: 1, minWidth: 45 },
  end: { justifyContent: 'flex-end' },
  title: { ...Font.font2, color: Color.color1, flexShrink: 1, textAlign: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
