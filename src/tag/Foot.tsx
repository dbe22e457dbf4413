import { Fragment, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type TextStyle, type ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { TabColor } from '#/common/views/base/TabColor';
import { QZText } from '#/common/views/QZText';
import { Lang } from './texts';

/** How the buttons along a filter's lower edge look. */
export interface FootLook {
  foot: ViewStyle;
  button: ViewStyle;
  text: TextStyle;
  /** Of the button that ends the choice. It is filled with the accent; the others are plain. */
  accent?: string;
  greyButton?: ViewStyle;
  greyText?: TextStyle;
  hasLines?: boolean;
}

export interface FootAction {
  text: string;
  isMain?: boolean;
  /** Looks as if there was nothing to do. */
  isGrey?: boolean;
  disabled?: boolean;
  activeOpacity?: number;
  onPress: () => void;
}

export interface FootProps {
  look: FootLook;
  actions: readonly FootAction[];
  /** Stands before the buttons. */
  children?: ReactNode;
  /** Parts the first button, too, from what stands before it. */
  beginsWithLine?: boolean;
}

export function Foot({ look, actions, children, beginsWithLine }: FootProps) {
  return (
    <View style={[styles.foot, look.foot]}>
      {children}
      {actions.map((action, index) => (
        <Fragment key={index}>
          {look.hasLines && (beginsWithLine || index > 0) ? <View style={styles.line} /> : null}
          <FootButton look={look} {...action} />
        </Fragment>
      ))}
    </View>
  );
}

export interface ChoiceFootProps {
  look: FootLook;
  /** There is nothing to choose, and so nothing to take back. */
  isEmpty: boolean;
  /** Nothing is chosen. */
  isGrey?: boolean;
  activeOpacity?: number;
  onReset: () => void;
  onDone: () => void;
  children?: ReactNode;
  beginsWithLine?: boolean;
}

/** Takes all choices back, or ends choosing. */
export function ChoiceFoot({
  isEmpty,
  isGrey = isEmpty,
  activeOpacity,
  onReset,
  onDone,
  ...foot
}: ChoiceFootProps) {
  return (
    <Foot
      {...foot}
      actions={[
        { text: Lang.reset, isGrey, disabled: isEmpty, activeOpacity, onPress: onReset },
        { text: Lang.ok, isMain: true, activeOpacity, onPress: onDone },
      ]}
    />
  );
}

export function FootButton({
  look,
  text,
  isMain,
  isGrey,
  activeOpacity = 0.2,
  ...button
}: FootAction & { look: FootLook }) {
  const accent = isMain ? look.accent : undefined;
  return (
    <TouchableOpacity
      {...button}
      accessibilityRole="button"
      activeOpacity={activeOpacity}
      style={[
        styles.button,
        look.button,
        isGrey ? look.greyButton : null,
        accent ? { borderColor: accent, backgroundColor: accent } : null,
      ]}
    >
      <QZText
        style={[look.text, isGrey ? look.greyText : null, accent ? { color: StaticColor.COLOR7 } : null]}
      >
        {text}
      </QZText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', justifyContent: 'center' },
  line: { width: 1, backgroundColor: StaticColor.COLOR5 },
  button: { alignItems: 'center', justifyContent: 'center' },

  bar: { minHeight: 48, borderTopWidth: 1, borderTopColor: StaticColor.COLOR5 },
  barButton: { flex: 1, minHeight: 44 },
  barText: { color: StaticColor.COLOR3, fontSize: 17, textAlign: 'center' },
  greyText: { color: StaticColor.COLOR4 },

  pills: { gap: 10, paddingTop: 10, paddingBottom: 25 },
  pill: {
    minWidth: 108,
    minHeight: 38,
    borderWidth: 1,
    borderColor: '#d8dada',
    borderRadius: 19,
    backgroundColor: StaticColor.COLOR7,
  },
  pillText: { fontSize: 16 },

  boxes: { gap: 16, paddingVertical: 16 },
  box: {
    minWidth: 108,
    minHeight: 33,
    borderWidth: 0.5,
    borderColor: '#e5e5e5',
    borderRadius: 3,
    backgroundColor: StaticColor.COLOR7,
  },
  boxText: { color: StaticColor.COLOR2, fontSize: 15 },
  greyBox: { borderColor: '#f0f2f5', backgroundColor: '#f0f2f5' },
  newBox: { minHeight: 40, borderRadius: 2 },
});

export const BAR: FootLook = {
  foot: styles.bar,
  button: styles.barButton,
  text: styles.barText,
  greyText: styles.greyText,
  hasLines: true,
};

export const PILLS: FootLook = {
  foot: styles.pills,
  button: styles.pill,
  text: styles.pillText,
  accent: '#1e62ec',
};

export const BOXES: FootLook = {
  foot: styles.boxes,
  button: styles.box,
  text: styles.boxText,
  accent: '#3478f6',
  greyButton: styles.greyBox,
  greyText: styles.greyText,
};

export const NEW_BOXES: FootLook = { ...BOXES, button: { ...styles.box, ...styles.newBox } };

/** The page's colour for the button that ends the choice. */
export const withAccent = (look: FootLook, { tagButtonMainColor }: TabColor = {}): FootLook => ({
  ...look,
  accent: tagButtonMainColor ?? look.accent,
});
