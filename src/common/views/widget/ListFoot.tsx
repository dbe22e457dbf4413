import {
  ActivityIndicator,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { replacing } from '#/common/utils/secondTap';
import { useRetry } from '#/common/utils/useRetry';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';

export interface ListFootProps {
  text: string;
  /** The next page is on its way. */
  isLoading?: boolean;
  /** Of the spinner. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Asks once more for a page that did not come. */
  onPress?: () => void;
}

/** Stands below a list and says that it ends there, or what becomes of its next page. */
export function ListFoot({ text, isLoading, color = StaticColor.COLOR14, style, onPress }: ListFootProps) {
  useRetry(onPress);
  const row = (
    <View style={[styles.row, style]}>
      {isLoading ? <ActivityIndicator color={color} /> : null}
      <QZText style={[styles.text, onPress ? styles.pressable : null]}>{text}</QZText>
    </View>
  );
  if (!onPress) return row;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={replacing(onPress)}>
      {row}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    minHeight: 48,
    paddingHorizontal: 10,
  },
  text: { flexShrink: 1, color: StaticColor.COLOR4, fontSize: 14, textAlign: 'center' },
  pressable: { color: StaticColor.COLOR14 },
});
