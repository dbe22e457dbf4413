import isEqual from 'lodash/isEqual';
import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { TagNode } from '../records';
import type { ChipLook } from './looks';

export interface ChipProps {
  tag: TagNode;
  look: ChipLook;
  text?: string;
  /** For screen readers, where the text alone does not say what it stands for. */
  label?: string;
  isChosen: boolean;
  /** Says that more tags stand below this one. */
  arrow?: number;
  onPress: (tag: TagNode) => void;
}

/** One tag to choose. Filters may have a thousand, and a press changes few: the others are not drawn again. */
export const Chip = memo(function Chip({ tag, look, text, label, isChosen, arrow, onPress }: ChipProps) {
  const { accent, isFilled, activeOpacity } = look;
  const chosenChip = { borderColor: accent, backgroundColor: isFilled ? accent : StaticColor.COLOR7 };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isChosen }}
      activeOpacity={activeOpacity}
      style={[
        styles.chip,
        look.chip,
        arrow ? look.chipWithArrow : null,
        isChosen ? [styles.chosen, chosenChip] : null,
      ]}
      onPress={() => onPress(tag)}
    >
      <QZText
        numberOfLines={look.lines}
        style={[styles.text, look.text, isChosen ? { color: isFilled ? StaticColor.COLOR7 : accent } : null]}
      >
        {text}
      </QZText>
      {arrow ? <Image source={arrow} style={[styles.arrow, look.arrow]} /> : null}
    </TouchableOpacity>
  );
}, isSameChip);

/** A tree that loads anew may say the same, but its tags are others: a press has to name the one that shows. */
function isSameChip(before: ChipProps, next: ChipProps) {
  return before.tag === next.tag && isEqual(before, next);
}

const styles = StyleSheet.create({
  chip: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderWidth: 0.5 },
  text: { textAlign: 'center' },
  arrow: { position: 'absolute', width: 7, height: 7 },
});
