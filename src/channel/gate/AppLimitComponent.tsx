import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from '../texts';
import picture from './res/ele_channel_icon_net_error.png';

export interface AppLimitComponentProps {
  content?: string;
  dismissFunc?: () => void;
}

/** Says that a component is too busy to open now. */
export function AppLimitComponent({
  content = LangComponent.limit_tip,
  dismissFunc,
}: AppLimitComponentProps) {
  return (
    <View accessibilityViewIsModal style={styles.box}>
      <Image source={picture} style={styles.picture} />
      <ScrollView alwaysBounceVertical={false}>
        <QZText style={styles.text}>{content}</QZText>
      </ScrollView>
      <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={dismissFunc}>
        <QZText style={styles.buttonText}>{LangComponent.limit_i_know}</QZText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    width: '72%',
    maxHeight: '80%',
    borderRadius: 8,
    backgroundColor: StaticColor.COLOR7,
  },
  picture: { width: 120, height: 90, marginTop: 24 },
  text: { marginVertical: 20, marginHorizontal: 24, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  button: {
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 44,
    borderTopWidth: 0.5,
    borderTopColor: StaticColor.COLOR8,
  },
  buttonText: { color: StaticColor.COLOR14, fontSize: 16 },
});
