import { useRef, useState, type ReactNode } from 'react';
import {
  PixelRatio,
  Pressable,
  StyleSheet,
  TouchableHighlight,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { isIOS, isRTL } from '#/host/platform';
import checkedIcon from '#/common/views/widget/res/ic_checkbox_pressed.png';
import uncheckedIcon from '#/common/views/widget/res/ic_checkbox_normal.png';
import arrowIcon from './res/ic_arrow_right.png';

/* What the list rows are made of. A row is its entry (the content with its separator line), which answers to
 * taps; a section's band may stand above it and a footer below. */

/** What each row takes. Properties that it doesn't know travel with it to `onItemClick`. */
export interface RowProps<Row> {
  /** Gets the row's whole properties, as its owner gave them. */
  onItemClick?: (row: Row) => void;
  [further: string]: unknown;
}

export const DARK_TINT = 'rgba(0, 0, 0, 0.15)';

// A coarse screen would drop every other line: there it is drawn a whole dot high, in the same room.
const LINE = Math.max(0.5, 1 / PixelRatio.get());

const SHOWS_ARROW = isIOS();

interface EntryProps<Row> {
  row: Row;
  /** Shows through the entry while it is pressed. */
  tint?: string;
  /** Pressable also without `onItemClick`. */
  clickable?: boolean;
  children: ReactNode;
}

export function Entry<Row extends RowProps<Row>>({
  row,
  tint = StaticColor.COLOR8,
  clickable = false,
  children,
}: EntryProps<Row>) {
  const entry = <View>{children}</View>;
  if (!row.onItemClick && !clickable) return entry;
  return (
    <TouchableHighlight underlayColor={tint} onPress={() => row.onItemClick?.(row)}>
      {entry}
    </TouchableHighlight>
  );
}

/** Half a unit high, as a view: toolkits round borders. */
export function Line({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

interface PictureEntryProps<Row> extends EntryProps<Row> {
  /** 50 x 50. */
  picture: ReactNode;
  /** What stands at the right end and never gives way. */
  end?: ReactNode;
  /** The line starts under the picture instead of under the texts. */
  longLine?: boolean;
}

/** A picture, a column of texts centred beside it, and the line under both. */
export function PictureEntry<Row extends RowProps<Row>>({
  picture,
  end,
  longLine,
  children,
  ...entry
}: PictureEntryProps<Row>) {
  return (
    <Entry {...entry}>
      <View style={styles.pictureContent}>
        {picture}
        <View style={styles.texts}>{children}</View>
        {end}
      </View>
      <Line style={longLine ? styles.longLine : styles.textLine} />
    </Entry>
  );
}

interface CheckEntryProps<Row> extends EntryProps<Row> {
  height: number;
  /** The row's check box, where it shows one. */
  checkbox: ReactNode;
  picture: ReactNode;
  /** Keeps texts and line this far from the right edge. */
  inset?: number;
}

/** A check box, a picture, and a line of texts with the separator line inside the entry's height. */
export function CheckEntry<Row extends RowProps<Row>>({
  height,
  checkbox,
  picture,
  inset,
  children,
  ...entry
}: CheckEntryProps<Row>) {
  return (
    <Entry {...entry}>
      <View style={[styles.checkContent, { height, paddingEnd: inset }]}>
        {checkbox}
        {picture}
        <View style={styles.linedTexts}>
          <View style={styles.centred}>{children}</View>
          <Line />
        </View>
      </View>
    </Entry>
  );
}

/** The owner gives a row's check state once, for its start: a list must key its rows. Taps change it. */
export function useCheckState(start = false, report?: (checked: boolean) => void) {
  const [checked, setChecked] = useState(start);
  // Taps may follow each other faster than the row is redrawn.
  const latest = useRef(checked);
  const flip = () => {
    latest.current = !latest.current;
    setChecked(latest.current);
    report?.(latest.current);
  };
  return { checked, flip };
}

interface CheckboxProps extends ReturnType<typeof useCheckState> {
  /** What it ticks. */
  label?: string;
}

export function Checkbox({ label, checked, flip }: CheckboxProps) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked }}
      style={styles.checkbox}
      onPress={flip}
    >
      <Image source={checked ? checkedIcon : uncheckedIcon} style={styles.checkIcon} />
    </Pressable>
  );
}

/** Has a place of its own: what stands at the other end of its line stays there without a title, too. */
export function Title({ children }: { children?: string }) {
  return (
    <View style={styles.titlePlace}>
      <QZText numberOfLines={1} style={styles.title}>
        {children}
      </QZText>
    </View>
  );
}

interface SubtitleProps {
  children?: string;
  /** What lies between it and the text above, also where it is empty. */
  gap?: number;
  style?: StyleProp<TextStyle>;
}

export function Subtitle({ children, gap = 10, style }: SubtitleProps) {
  return (
    <View style={{ marginTop: gap }}>
      <QZText numberOfLines={1} style={[styles.subtitle, style]}>
        {children}
      </QZText>
    </View>
  );
}

export interface TitleLineProps {
  title?: string;
  subtitle?: string;
  /** Only the title gives way where both don't fit; else both do, in proportion. */
  keepSubtitle?: boolean;
}

/** A title and a smaller text after it, on one baseline. The gap between them stays where one is missing. */
export function TitleLine({ title, subtitle, keepSubtitle }: TitleLineProps) {
  return (
    <View style={styles.titleLine}>
      <Title>{title}</Title>
      <View style={keepSubtitle ? styles.kept : styles.yielding}>
        <QZText numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </QZText>
      </View>
    </View>
  );
}

export interface SectionHeaderProps {
  /** The row opens a section: a band with the section's text stands above it. */
  showHeader?: boolean;
  header?: string;
}

export function SectionHeader({ showHeader, header }: SectionHeaderProps) {
  if (!showHeader) return null;
  return (
    <View style={styles.band}>
      <View style={styles.centred}>
        <QZText style={styles.bandText}>{header}</QZText>
      </View>
      <Line />
    </View>
  );
}

/** Says on iOS that the row leads on; other systems have no such sign. */
export function RightArrow({ gap }: { gap?: number }) {
  if (!SHOWS_ARROW) return null;
  return (
    <Image
      source={arrowIcon}
      style={[styles.arrow, { marginStart: gap }, isRTL() ? styles.mirrored : null]}
    />
  );
}

const styles = StyleSheet.create({
  pictureContent: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 66,
    paddingHorizontal: 10,
    paddingVertical: 1,
    backgroundColor: StaticColor.COLOR7,
  },
  texts: { flex: 1, marginStart: 10 },
  checkContent: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 10,
    backgroundColor: StaticColor.COLOR7,
  },
  linedTexts: { flex: 1, alignSelf: 'stretch', marginStart: 10 },
  centred: { flex: 1, justifyContent: 'center' },
  line: { height: LINE, marginTop: 0.5 - LINE, backgroundColor: StaticColor.COLOR8 },
  textLine: { marginStart: 70 },
  longLine: { marginStart: 10 },
  checkbox: { marginEnd: 10 },
  checkIcon: { width: 22, height: 22 },
  titlePlace: { flexShrink: 1 },
  title: { fontSize: FontSize.CHARACTER4 },
  subtitle: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER5 },
  titleLine: { flexDirection: 'row', alignItems: 'baseline' },
  yielding: { flexShrink: 1, marginStart: 4 },
  // The gap is part of its own width, which the column limits.
  kept: { flexShrink: 0, maxWidth: '100%', paddingStart: 4 },
  band: { height: 34, paddingStart: 10, backgroundColor: StaticColor.COLOR7 },
  bandText: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER5 },
  arrow: { width: 8, height: 14 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
