import { StyleSheet, View } from 'react-native';
import { isIOS } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';
import { BackButton } from './BackButton';
import { Color } from './Color';
import { Font } from './Font';
import { ScreenTitle } from './ScreenTitle';
import type { StackNavigatorHelper } from './StackNavigatorHelper';
import type { Navigation } from './types';

export interface StackHeaderProps {
  /** Builds what the screen declares; without it the bar only leads back. */
  helper?: StackNavigatorHelper;
  navigation: Navigation;
  /** Whether there is an arrow where the screen gives no left side of its own. */
  canGoBack: boolean;
}

export function StackHeader({ helper, navigation, canGoBack }: StackHeaderProps) {
  const options = helper?.convertOptions() ?? {};
  const { title, headerLeft, headerRight, headerTintColor } =
    typeof options === 'function' ? options({ navigation }) : options;
  const back = canGoBack ? <BackButton tintColor={headerTintColor} onPress={navigation.goBack} /> : null;
  return (
    <View style={[styles.header, isIOS() ? styles.belowStatusBar : null]}>
      <View style={styles.side}>
        <View style={styles.buttons}>{headerLeft ?? back}</View>
      </View>
      <ScreenTitle style={[styles.title, headerTintColor ? { color: headerTintColor } : null]}>
        {title}
      </ScreenTitle>
      <View style={[styles.side, styles.end]}>
        <View style={[styles.buttons, styles.end]}>{headerRight}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: UIConfig.APPBAR_HEIGHT,
    backgroundColor: Color.color10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.color8,
  },
  belowStatusBar: {
    height: UIConfig.APPBAR_HEIGHT + UIConfig.STATUSBAR_HEIGHT,
    paddingTop: UIConfig.STATUSBAR_HEIGHT,
  },
  // As wide as its buttons, to which the title gives way; a single one leaves the title in the middle.
  side: { flexDirection: 'row', flexGrow: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', minWidth: 45 },
  end: { justifyContent: 'flex-end' },
  title: { ...Font.font2, color: Color.color1, flexShrink: 1, marginHorizontal: 5, textAlign: 'center' },
});
