import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { checkInstalled, download, open, type App } from '#/common/utils/appInstall';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isIOS } from '#/host/platform';
import { Lang } from './texts';

export interface AppButtonProps extends App {
  installCaption?: string;
  openCaption?: string;
  accent?: string;
  style?: StyleProp<ViewStyle>;
}

/** Opens an app, or has it installed first. */
export function AppButton(props: AppButtonProps) {
  const { installCaption, openCaption, accent = StaticColor.COLOR14, style } = props;
  const [isInstalled, setInstalled] = useState(false);

  // Each time the card is drawn again: the app may have come or gone since.
  useEffect(() => {
    let isNewest = true;
    void checkInstalled(props).then((answer) => {
      if (isNewest) setInstalled(answer);
    });
    return () => {
      isNewest = false;
    };
  }, [props]);

  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={6}
      style={({ pressed }) => [styles.button, { borderColor: accent }, pressed && styles.pressed, style]}
      onPress={() => void (isInstalled ? open(props) : download(props))}
    >
      <QZText style={[styles.caption, { color: accent }]} numberOfLines={1}>
        {isInstalled || isIOS() ? openCaption || Lang.open : installCaption || Lang.install}
      </QZText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    minWidth: 58,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderRadius: 3,
  },
  pressed: { backgroundColor: 'rgba(0, 0, 0, .15)' },
  caption: { fontSize: 14 },
});
