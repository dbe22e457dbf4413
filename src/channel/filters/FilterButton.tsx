import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { tabColorStyle } from '../constants/tabColorStyle';
import classicDown from './res/elearning_arrow_down_icon1.png';
import newDown from './res/elearning_arrow_down_icon_new1.png';
import newUp from './res/elearning_arrow_down_icon_new2.png';
import classicUp from './res/elearning_arrow_down_icon2.png';
import xDown from './res/elearning_xarrow_down.png';
import xUp from './res/elearning_xarrow_up.png';

export interface FilterButtonProps {
  look: 'classic' | 'v' | 'x';
  caption?: string;
  /** Its drop-down is open. */
  isOpen: boolean;
  accessibilityLabel?: string;
  /** 1 for screens that are too slow to show a press. */
  activeOpacity?: number;
  onPress: () => void;
}

/** Opens a drop-down of the filters, and bears what is chosen there. */
export function FilterButton({ look, caption, isOpen, ...button }: FilterButtonProps) {
  const { height, color, down, up, arrow } = LOOKS[look];
  return (
    <TouchableOpacity
      {...button}
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
      style={[styles.button, { minHeight: height }]}
    >
      <QZText
        numberOfLines={2}
        style={[styles.caption, { color: isOpen ? tabColorStyle.fiterMainColor : color }]}
      >
        {caption}
      </QZText>
      <Image source={isOpen ? up : down} style={arrow} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 1 },
  caption: { flexShrink: 1, fontSize: 14, textAlign: 'center' },
  arrow: { width: 14, height: 11, marginStart: 4 },
  newArrow: { width: 11, height: 6, marginStart: 4 },
  xArrow: { width: 10, height: 10, marginStart: 8 },
});

const LOOKS = {
  classic: { height: 44, color: StaticColor.COLOR1, down: classicDown, up: classicUp, arrow: styles.arrow },
  v: { height: 44, color: StaticColor.COLOR2, down: newDown, up: newUp, arrow: styles.newArrow },
  x: { height: 40, color: StaticColor.COLOR1, down: xDown, up: xUp, arrow: styles.xArrow },
};
