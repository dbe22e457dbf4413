import { useRef, useState, type ReactNode } from 'react';
import {
  Dimensions,
  Image,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { createFollowUp } from '#/common/utils/createFollowUp';
import { isRTL } from '#/host/platform';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ModalWindow } from './ModalWindow';
import { Veil } from './Veil';
import arrowDown from './res/ic_arrow_down.png';

const EDGE = 5;
/** A list with less room than this below its trigger opens upwards. */
const LEAST_ROOM = 150;

export interface ModalDropdownProps<Option> {
  /** What opens the list when pressed. */
  children: ReactNode;
  options: readonly Option[];
  renderRow: (option: Option, index: number) => ReactNode;
  onSelect?: (option: Option, index: number) => void;
  /** The list's size and look; a side given here wins over the trigger's. */
  dropdownStyle?: StyleProp<ViewStyle>;
  showsVerticalScrollIndicator?: boolean;
  /** For a trigger that does not show by itself that it opens something. */
  showDropdownArrow?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A list of choices that opens under its trigger and closes with the choice. */
export function ModalDropdown<Option>({
  children,
  options,
  renderRow,
  onSelect,
  dropdownStyle,
  showsVerticalScrollIndicator,
  showDropdownArrow,
  style,
  accessibilityLabel,
}: ModalDropdownProps<Option>) {
  const trigger = useRef<View>(null);
  const [open, setOpen] = useState(false);
  const [anchor, setAnchor] = useState<Box>();

  const show = () => {
    // The trigger may have moved since the list was last open.
    setAnchor(undefined);
    trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
    setOpen(true);
  };
  const [followUp] = useState(createFollowUp);
  const close = (then?: () => void) => {
    setOpen(false);
    followUp.set(then);
  };

  return (
    <View ref={trigger} collapsable={false} style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={8}
        style={styles.trigger}
        onPress={show}
      >
        {children}
        {showDropdownArrow ? <Image source={arrowDown} style={styles.arrow} /> : null}
      </TouchableOpacity>
      <ModalWindow visible={open} onRequestClose={() => close()} onDismiss={followUp.run}>
        <Veil style={StyleSheet.absoluteFill} onPress={() => close()} />
        <View
          accessibilityRole="menu"
          style={[styles.list, anchor ? placeOf(anchor, StyleSheet.flatten(dropdownStyle)) : styles.unplaced]}
        >
          <ScrollView
            // A keyboard that is still up would take the first tap.
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={showsVerticalScrollIndicator}
          >
            {options.map((option, index) => (
              <TouchableOpacity
                key={index}
                accessibilityRole="menuitem"
                onPress={() => close(() => onSelect?.(option, index))}
              >
                {renderRow(option, index)}
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </ModalWindow>
    </View>
  );
}

/**
 * Under the trigger, or above it where the window ends soon below, and flush with its nearer side, unless the
 * owner chose one. Sides are start and end: the toolkit swaps left and right where pages run right to left.
 */
function placeOf({ x, y, width, height }: Box, ownStyle: ViewStyle = {}): ViewStyle {
  const window = Dimensions.get('window');
  const below = window.height - y - height;
  const vertical =
    below > LEAST_ROOM
      ? { top: y + height, maxHeight: below - EDGE }
      : { bottom: window.height - y, maxHeight: y - EDGE };

  const { left, right, start = left, end = right, ...look } = ownStyle;
  const toRight = window.width - x - width;
  const [toStart, toEnd] = isRTL() ? [toRight, x] : [x, toRight];
  const nearer = toEnd < toStart ? { end: Math.max(EDGE, toEnd) } : { start: Math.max(EDGE, toStart) };
  const horizontal = start === undefined && end === undefined ? nearer : { start, end };
  return { ...vertical, ...horizontal, minWidth: Math.min(width, window.width - 2 * EDGE), ...look };
}

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', flexGrow: 1, alignItems: 'center' },
  arrow: { width: 12, height: 12, marginStart: 4 },
  list: {
    position: 'absolute',
    overflow: 'hidden',
    backgroundColor: StaticColor.COLOR7,
    borderRadius: 3,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  // Until the trigger has been measured, which takes less than a frame.
  unplaced: { opacity: 0 },
});
