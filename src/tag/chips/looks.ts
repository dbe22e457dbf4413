import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import belowChosen from '../res/ic_arrow_right_normal_pd.png';
import belowChosenRTL from '../res/ic_arrow_right_normal_rtl_pd.png';
import chosen from '../res/ic_arrow_right_selected.png';
import chosenWhite from '../res/ic_arrow_right_selected_pd.png';
import chosenRTL from '../res/ic_arrow_right_selected_rtl.png';
import chosenWhiteRTL from '../res/ic_arrow_right_selected_rtl_pd.png';

/** A picture for each reading direction. */
type Directed = readonly [leftToRight: number, rightToLeft: number];

export interface ChipLook {
  /** The line over the chips. */
  heading: ViewStyle;
  title: TextStyle;
  /** Around the picture that folds the chips. */
  fold: ViewStyle;
  /** Around the rows of chips, and between them. */
  rows: ViewStyle;
  rowGap: number;
  columnGap: number;
  chip: ViewStyle;
  /** Keeps the text off the arrow, where a chip has one. */
  chipWithArrow: ViewStyle;
  text: TextStyle;
  lines?: number;
  /** A chosen chip is filled with the accent, or bordered by it. */
  accent: string;
  isFilled: boolean;
  /** Marks a chip with tags below it. It looks another way where one of those is chosen, or the chip itself. */
  arrow: ImageStyle;
  arrowBelowChosen: Directed;
  arrowChosen?: Directed;
  /** Of a press. */
  activeOpacity: number;
  /** What is different in a panel over the drawer. */
  inPanel?: Partial<ChipLook>;
}

const styles = StyleSheet.create({
  heading: {
    minHeight: 28,
    paddingStart: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR8,
  },
  title: { color: StaticColor.COLOR4, fontSize: 14 },
  fold: { paddingStart: 15, paddingEnd: 10 },
  rows: { paddingTop: 7, paddingHorizontal: 7 },
  chip: { minHeight: 39, paddingHorizontal: 7, borderRadius: 4, backgroundColor: StaticColor.COLOR10 },
  withArrow: { paddingHorizontal: 10 },
  text: { fontSize: 11 },
  arrow: { end: 3, bottom: 3 },

  levelFold: { paddingStart: 25, paddingEnd: 20 },
  levelText: { fontSize: 12 },

  xHeading: { minHeight: 28, paddingStart: 14 },
  xTitle: { fontSize: 16, fontWeight: 'bold' },
  xRows: { paddingTop: 16, paddingHorizontal: 7 },
  xChip: { minHeight: 35, paddingHorizontal: 7, borderRadius: 19, backgroundColor: StaticColor.COLOR10 },
  xText: { paddingVertical: 3, fontSize: 13 },

  pillHeading: { paddingTop: 19, paddingBottom: 4, paddingStart: 15 },
  pillTitle: { fontSize: 14, fontWeight: 'bold' },
  pillRows: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 17 },
  panelPillRows: { paddingTop: 12, paddingHorizontal: 17 },
  pill: {
    minHeight: 28,
    paddingHorizontal: 7,
    borderWidth: 0.5,
    borderColor: '#e5e5e5',
    borderRadius: 14,
    backgroundColor: StaticColor.COLOR7,
  },
  pillWithArrow: { paddingHorizontal: 15 },
  pillText: { fontSize: 12 },
  pillArrow: { end: 8, bottom: 4 },

  newPillHeading: { paddingVertical: 16, paddingStart: 15 },
  newPillRows: { paddingBottom: 12, paddingHorizontal: 15 },
  newPill: { minHeight: 32, borderRadius: 16 },
});

export const GREY: ChipLook = {
  heading: styles.heading,
  title: styles.title,
  fold: styles.fold,
  rows: styles.rows,
  rowGap: 7,
  columnGap: 7,
  chip: styles.chip,
  chipWithArrow: styles.withArrow,
  text: styles.text,
  lines: 2,
  accent: StaticColor.COLOR14,
  isFilled: false,
  arrow: styles.arrow,
  arrowBelowChosen: [chosen, chosenRTL],
  activeOpacity: 0.2,
};

/** For the levels of a tree. */
export const LEVEL: ChipLook = { ...GREY, fold: styles.levelFold, text: styles.levelText, lines: 1 };

export const X_LEVEL: ChipLook = {
  ...LEVEL,
  heading: styles.xHeading,
  title: styles.xTitle,
  rows: styles.xRows,
  rowGap: 16,
  chip: styles.xChip,
  text: styles.xText,
  lines: undefined,
  accent: '#1e62ec',
  isFilled: true,
};

export const PILL: ChipLook = {
  ...GREY,
  heading: styles.pillHeading,
  title: styles.pillTitle,
  rows: styles.pillRows,
  rowGap: 16,
  columnGap: 10,
  chip: styles.pill,
  chipWithArrow: styles.pillWithArrow,
  text: styles.pillText,
  lines: 1,
  accent: '#3478f6',
  isFilled: true,
  arrow: styles.pillArrow,
  arrowBelowChosen: [belowChosen, belowChosenRTL],
  arrowChosen: [chosenWhite, chosenWhiteRTL],
  inPanel: { rows: styles.panelPillRows, rowGap: 12 },
};

export const NEW_PILL: ChipLook = {
  ...PILL,
  heading: styles.newPillHeading,
  rows: styles.newPillRows,
  rowGap: 12,
  columnGap: 8,
  chip: { ...styles.pill, ...styles.newPill },
  inPanel: undefined,
};

/** The same look for an e-ink screen, which shows neither presses nor pale colours well. Filled chips stand out anyway. */
export const inked = (look: ChipLook): ChipLook =>
  look.isFilled
    ? { ...look, activeOpacity: 1 }
    : {
        ...look,
        chip: { ...look.chip, backgroundColor: StaticColor.COLOR7 },
        accent: StaticColor.COLOR1,
        activeOpacity: 1,
      };
