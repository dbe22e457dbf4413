import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface SegmentedControlProps {
  values: readonly string[];
  selectedIndex?: number;
  /** Called when another segment than the selected one is chosen. */
  onValueChange?: (index: number, label: string) => void;
  segmentedControlStyle?: {
    borderColor?: string;
    selectSegmentColor?: string;
    unselectSegmentColor?: string;
    selectTextColor?: string;
    unSelectTextColor?: string;
  };
}

/** A few choices side by side, one of them selected. */
export function SegmentedControl({
  values,
  selectedIndex = 0,
  onValueChange,
  segmentedControlStyle: {
    borderColor = StaticColor.COLOR14,
    selectSegmentColor = StaticColor.COLOR14,
    unselectSegmentColor = StaticColor.COLOR7,
    selectTextColor = StaticColor.COLOR7,
    unSelectTextColor = StaticColor.COLOR14,
  } = {},
}: SegmentedControlProps) {
  return (
    <View accessibilityRole="tablist" style={[styles.control, { borderColor }]}>
      {values.map((label, index) => {
        const selected = index === selectedIndex;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            style={[
              styles.segment,
              index > 0 ? styles.divided : null,
              { borderColor, backgroundColor: selected ? selectSegmentColor : unselectSegmentColor },
            ]}
            onPress={() => {
              if (!selected) onValueChange?.(index, label);
            }}
          >
            <QZText
              numberOfLines={1}
              style={[styles.label, { color: selected ? selectTextColor : unSelectTextColor }]}
            >
              {label}
            </QZText>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignSelf: 'center',
    maxWidth: '100%',
    minHeight: 30,
    borderWidth: 1,
    borderRadius: 4,
    overflow: 'hidden',
  },
  segment: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 90,
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
  divided: { borderStartWidth: 1 },
  label: { fontSize: FontSize.CHARACTER5 },
});
