import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface SectionIndexViewProps {
  /** The signs of a list's sections. */
  titles: readonly string[];
  onSelect: (index: number) => void;
}

/** A strip of signs beside a long list, to reach its sections by. */
export function SectionIndexView({ titles, onSelect }: SectionIndexViewProps) {
  return (
    <View style={styles.strip}>
      {titles.map((title, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          style={styles.place}
          onPress={() => onSelect(index)}
        >
          <QZText style={styles.title}>{title}</QZText>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: 28, justifyContent: 'center' },
  place: { flexShrink: 1, alignItems: 'center', paddingVertical: 3 },
  title: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER7 },
});
