import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';

interface TagPillProps {
  text: string | undefined;
  /** Without one, green. */
  color: string | undefined;
  /** On the cover of a tablet's cell. */
  large?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What kind of resource it is, in the corner of its cover. */
export function TagPill({ text, color, large, style }: TagPillProps) {
  if (!text) return null;
  return (
    <View
      style={[
        styles.pill,
        large && styles.largePill,
        { backgroundColor: color || 'rgba(126,205,9,0.7)' },
        style,
      ]}
    >
      <QZText style={[styles.text, large && styles.largeText]} numberOfLines={1}>
        {text}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    end: 5,
    bottom: 4,
    minHeight: 20,
    minWidth: 60,
    maxWidth: 115,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 10,
  },
  largePill: { bottom: 5, minHeight: 22, minWidth: 64 },
  text: { color: StaticColor.COLOR7, fontSize: 10, textAlign: 'center' },
  largeText: { fontSize: 11 },
});
