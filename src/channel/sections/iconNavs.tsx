import type { ComponentType } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Grid } from '#/common/views/widget/Grid';
import { Image } from '#/common/views/widget/image/Image';
import { SectionTitle } from '#/common/views/widget/SectionTitle';
import {
  DISPLAY_TYPE_ALL,
  DISPLAY_TYPE_IMAGE,
  DISPLAY_TYPE_TEXT,
  SHOW_TYPE_SCROLL,
} from '../constants/Constants';
import { LangComponent } from '../texts';
import defaultIcon from './res/ele_ic_navi_default.png';

export { DISPLAY_TYPE_ALL, DISPLAY_TYPE_IMAGE, DISPLAY_TYPE_TEXT };

/** How wide a shortcut is in a row that scrolls. */
const SCROLLED = 80;

export interface IconNavProps {
  items: readonly { icon?: string; name?: string }[];
  /** `SHOW_TYPE_…`: one row, which scrolls where it is too long for the window, or a grid. */
  showType: number;
  /** `DISPLAY_TYPE_…`: what a shortcut shows. */
  displayType: number;
  /** Shortcuts side by side. */
  column: number;
  /** Rows of the grid. The items are no more than they hold. */
  row?: number;
  title?: string;
  style?: StyleProp<ViewStyle>;
  onItemClick?: (index: number) => void;
  isNewUi?: boolean;
}

/** The shortcuts of classic and V pages. */
export function IconNav(props: IconNavProps) {
  return <Shortcuts {...props} look={LOOKS.classic} nameLines={props.isNewUi ? 2 : 1} />;
}

/** The shortcuts of X pages. */
export function XIconNav(props: IconNavProps) {
  return <Shortcuts {...props} look={LOOKS.x} nameLines={2} />;
}

interface Look {
  Title: ComponentType<{ title: string }>;
  grid: ViewStyle;
  shortcut: ViewStyle;
  /** The least height of a scrolled icon with its name. */
  height: number;
  /** Below an icon, alone and over its name. */
  gaps: Readonly<Record<number, number>>;
  name?: TextStyle;
}

function Shortcuts({
  look,
  nameLines,
  items,
  showType,
  displayType,
  column,
  title,
  style,
  onItemClick,
}: IconNavProps & { look: Look; nameLines: number }) {
  const { width } = useWindowDimensions();
  const isRow = showType === SHOW_TYPE_SCROLL;
  const columns = isRow ? Math.min(column, items.length) : column;

  const hasIcon = displayType === DISPLAY_TYPE_TEXT || displayType === DISPLAY_TYPE_IMAGE;
  const hasName = displayType === DISPLAY_TYPE_ALL || displayType === DISPLAY_TYPE_IMAGE;
  const shortcut = ({ icon, name = '' }: (typeof items)[number], index: number, size?: ViewStyle) => (
    <TouchableOpacity
      key={index}
      accessibilityRole="button"
      accessibilityLabel={`${name}${LangComponent.pressButton}`}
      style={[styles.shortcut, look.shortcut, hasIcon && hasName ? null : styles.centered, size]}
      onPress={() => onItemClick?.(index)}
    >
      {hasIcon ? (
        <Image
          source={{ uri: icon }}
          defaultSource={defaultIcon}
          style={[styles.icon, { marginBottom: look.gaps[displayType] }]}
        />
      ) : null}
      {hasName ? (
        <QZText numberOfLines={nameLines} style={[styles.name, look.name]}>
          {name}
        </QZText>
      ) : null}
    </TouchableOpacity>
  );

  return (
    <View style={style}>
      {title ? <look.Title title={title} /> : null}
      {isRow && width < SCROLLED * columns ? (
        <ScrollView
          horizontal
          nestedScrollEnabled
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
        >
          {items.map((item, index) =>
            shortcut(item, index, { width: SCROLLED, minHeight: HEIGHTS[displayType] ?? look.height }),
          )}
        </ScrollView>
      ) : (
        <Grid
          data={isRow ? items.slice(0, columns) : items}
          itemsPerRow={columns}
          style={look.grid}
          renderItem={(item, index) => shortcut(item, index)}
        />
      )}
    </View>
  );
}

function XTitle({ title }: { title: string }) {
  return (
    <QZText accessibilityRole="header" numberOfLines={1} style={styles.xTitle}>
      {title}
    </QZText>
  );
}

/** The least heights of a scrolled icon and a scrolled name alone. */
const HEIGHTS: Readonly<Record<number, number | undefined>> = {
  [DISPLAY_TYPE_TEXT]: 60,
  [DISPLAY_TYPE_ALL]: 40,
};

const LOOKS = {
  classic: {
    Title: SectionTitle,
    grid: { padding: 10 },
    shortcut: { paddingVertical: 9.5 },
    height: 90,
    gaps: { [DISPLAY_TYPE_TEXT]: 0, [DISPLAY_TYPE_IMAGE]: 9 },
  },
  x: {
    Title: XTitle,
    grid: { paddingTop: 10, paddingHorizontal: 10 },
    shortcut: { paddingTop: 5 },
    height: 80,
    gaps: { [DISPLAY_TYPE_TEXT]: 10, [DISPLAY_TYPE_IMAGE]: 6 },
    name: { minHeight: 23 },
  },
};

const styles = StyleSheet.create({
  shortcut: { alignItems: 'center', paddingHorizontal: 4 },
  centered: { justifyContent: 'center' },
  icon: { width: 40, height: 40 },
  name: { fontSize: FontSize.CHARACTER6, textAlign: 'center' },
  xTitle: {
    paddingTop: 12,
    paddingHorizontal: 12.5,
    color: StaticColor.COLOR2,
    fontSize: 18,
    fontWeight: 'bold',
  },
});
