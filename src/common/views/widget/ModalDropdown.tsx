import { useRef, useState, type ReactNode } from 'react';
import {
  Dimensions,
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import * as StaticColor from '../base/StaticColor';

const EDGE = 5;

export interface ModalDropdownProps<Option> {
  /** What opens the list when pressed. */
  children: ReactNode;
  options: readonly Option[];
  renderRow: (option: Option, index: number) => ReactNode;
  onSelect?: (option: Option, index: number) => void;
  /** The list's size and look; a place given here wins over the one under the trigger. */
  dropdownStyle?: StyleProp<ViewStyle>;
  showsVerticalScrollIndicator?: boolean;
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
  showDropdownArrow = true,
  style,
  accessibilityLabel,
}: ModalDropdownProps<Option>) {
  const trigger = useRef<View>(null);
  const [open, setOpen] = useState(false);
  const [anchor, setAnchor] = useState<Box>();

  const show = () => {
    trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
    setOpen(true);
  };
  const close = () => setOpen(false);

  return (
    <View ref={trigger} collapsable={false} style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        style={styles.trigger}
        onPress={show}
      >
        {children}
        {showDropdownArrow ? <Text style={styles.arrow}>▾</Text> : null}
      </TouchableOpacity>
      <Modal transparent animationType="none" visible={open} onRequestClose={close}>
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={close} />
        <View style={[styles.list, anchor ? placeUnder(anchor) : styles.unplaced, dropdownStyle]}>
          <ScrollView showsVerticalScrollIndicator={showsVerticalScrollIndicator}>
            {options.map((option, index) => (
              <TouchableOpacity
                key={index}
                onPress={() => {
                  close();
                  onSelect?.(option, index);
                }}
              >
                {renderRow(option, index)}
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </Modal>
    </View>
  );
}

/** Under the trigger and flush with its nearer edge, always inside the window. */
function placeUnder({ x, y, width, height }: Box): ViewStyle {
  const window = Dimensions.get('window');
  const top = y + height;
  const vertical = { top, maxHeight: window.height - top - EDGE };
  return x + width / 2 > window.width / 2
    ? { ...vertical, right: Math.max(EDGE, window.width - x - width) }
    : { ...vertical, left: Math.max(EDGE, x) };
}

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginStart: 4, color: StaticColor.COLOR4 },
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
