import {
  StyleSheet,
  TouchableOpacity,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { QZText } from '#/common/views/QZText';

export interface TabItemLook {
  name: string;
  textColor: string;
  fontSize: number;
  textStyle?: StyleProp<TextStyle>;
  viewTextBgStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** A short name still gets a tab that is easy to hit. */
  tabWidthFixed?: boolean;
  is_ink?: boolean;
  accessible: boolean;
  accessibilityLabel: string;
  accessibilityTraits: 'button';
}

export interface TabItemProps extends TabItemLook {
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** One tab of a bar. */
export function ElTabItemView(props: TabItemProps) {
  const { name, textColor, fontSize, textStyle, viewTextBgStyle, tabStyle, tabWidthFixed, is_ink } = props;
  return (
    <TouchableOpacity
      accessible={props.accessible}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole={props.accessibilityTraits}
      // What fades leaves a ghost on e-ink.
      activeOpacity={is_ink ? 1 : undefined}
      style={[styles.tab, tabWidthFixed ? styles.thumbWide : null, tabStyle]}
      onLayout={props.onLayout}
      onPress={props.onPress}
    >
      <View style={[styles.box, viewTextBgStyle]}>
        <QZText numberOfLines={1} style={[{ color: textColor, fontSize }, textStyle]}>
          {name}
        </QZText>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  thumbWide: { minWidth: 56 },
  box: { maxWidth: '100%' },
});
