import { PureComponent, type ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ImageURISource, StyleProp, ViewStyle } from 'react-native';
import { texts } from '#/common/texts';
import { closeHostPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { NavigatorImage } from '#/navigator/NavigatorImage';
import { NavigatorMenu } from '#/navigator/NavigatorMenu';
import moreIcon from '#/navigator/res/general_top_icon_more_normal.png';
import { ScreenTitle } from '#/navigator/ScreenTitle';
import type { Navigation } from '#/navigator/types';
import { UIConfig } from '#/skin/UIConfig';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ModalDropdown } from './ModalDropdown';

const ICON = 30;
const GAP = 8;
const TEXT = FontSize.CHARACTER14;

type BarIcon = number | ImageURISource;

export interface ToolbarAction {
  title?: string;
  /** A picture or its address; any other text is no icon, and the title stands in. */
  icon?: BarIcon | string;
  /** "always" stands on the bar, everything else in its overflow list. */
  show?: string;
  /** Keeps the title beside the icon on the bar. */
  showWithText?: boolean;
  /** The owner's own; it comes back with the action. */
  extra?: unknown;
}

export interface ToolbarProps<Action extends ToolbarAction = ToolbarAction> {
  title?: string | ReactElement | null;
  titleColor?: string;
  titleAlign?: 'left' | 'center';
  /** The way back; without icon and text there is none. */
  navIcon?: BarIcon | null;
  navText?: string;
  navTextColor?: string;
  navAccessibilityLabel?: string;
  navigation?: Navigation;
  /** Takes the place of leaving the page. */
  onIconClicked?: () => void;
  actions?: readonly Action[] | null;
  onActionSelected?: (action: Action) => void;
  style?: StyleProp<ViewStyle>;
}

/** The bar of a screen that draws its own: a way back, a title, and what can be done here. */
export class Toolbar<Action extends ToolbarAction = ToolbarAction> extends PureComponent<
  ToolbarProps<Action>
> {
  /** Leaves the page: to the screen below it, or out of the host page where there is none. */
  _onBack = () => {
    const { navigation } = this.props;
    if (navigation) navigation.goBack();
    else closeHostPage();
  };

  private select = (action: Action) => this.props.onActionSelected?.(action);

  override render() {
    const {
      title,
      titleColor = StaticColor.COLOR1,
      titleAlign = isIOS() ? 'center' : 'left',
      navIcon,
      navText,
      navTextColor = titleColor,
      navAccessibilityLabel = navText || texts.back,
      onIconClicked = this._onBack,
      actions,
      style,
    } = this.props;

    const nav = { icon: navIcon ?? undefined, text: navText };
    const shown = actions?.filter(({ show }) => show === 'always').map(contentOf) ?? [];
    const hidden = actions?.filter(({ show }) => show !== 'always') ?? [];
    const room = Math.max(roomFor([nav]), roomFor(shown) + (hidden.length > 0 ? ICON + GAP : 0));
    const side = titleAlign === 'center' ? [styles.side, styles.evenSide, { minWidth: room }] : styles.side;

    return (
      <View style={[styles.bar, isIOS() ? styles.belowStatusBar : null, style]}>
        <View style={side}>
          {navIcon || navText ? (
            <BarButton
              {...nav}
              color={navTextColor}
              label={navAccessibilityLabel}
              onPress={() => onIconClicked()}
            />
          ) : null}
        </View>
        <View style={titleAlign === 'center' ? styles.centredTitle : styles.leftTitle}>
          {typeof title === 'string' ? (
            <ScreenTitle style={[styles.title, { color: titleColor }]}>{title}</ScreenTitle>
          ) : (
            title
          )}
        </View>
        <View style={[side, styles.end]}>
          {shown.map(({ action, ...content }, index) => (
            <BarButton
              key={index}
              {...content}
              color={titleColor}
              label={action.title}
              onPress={() => this.select(action)}
            />
          ))}
          {hidden.length > 0 ? (
            <ModalDropdown
              accessibilityLabel={texts.more}
              options={hidden}
              renderRow={(action) => (
                <View style={styles.row}>
                  <NavigatorMenu title={action.title} image={pictureOf(action.icon)} />
                </View>
              )}
              onSelect={this.select}
              style={styles.more}
              dropdownStyle={styles.list}
            >
              <NavigatorImage image={moreIcon} tintColor={titleColor} />
            </ModalDropdown>
          ) : null}
        </View>
      </View>
    );
  }
}

interface ButtonContent {
  icon?: BarIcon;
  text?: string;
}

interface BarButtonProps extends ButtonContent {
  color: string;
  label?: string;
  onPress: () => void;
}

function BarButton({ icon, text, color, label, onPress }: BarButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label || undefined}
      style={styles.button}
      onPress={onPress}
    >
      {icon ? <NavigatorImage image={icon} /> : null}
      {text ? (
        <QZText numberOfLines={1} style={[styles.text, { color }]}>
          {text}
        </QZText>
      ) : null}
    </TouchableOpacity>
  );
}

function contentOf<Action extends ToolbarAction>(action: Action): ButtonContent & { action: Action } {
  const icon = pictureOf(action.icon);
  return { action, icon, text: icon && !action.showWithText ? undefined : action.title };
}

function pictureOf(icon: ToolbarAction['icon']): BarIcon | undefined {
  if (typeof icon !== 'string') return icon;
  return /^(https?|data|file):/i.test(icon) ? { uri: icon } : undefined;
}

/** Letters are at most as wide as high, and those of Latin words a third narrower. */
const widthOf = (text = '') =>
  (text.length - (text.match(/[\w ]/g)?.length ?? 0) / 3) * FontSize.enlarged(TEXT);

/** The most that buttons can take. Both sides keep it beside a centred title. */
function roomFor(buttons: readonly ButtonContent[]): number {
  return buttons.reduce((sum, { icon, text }) => sum + GAP + (icon ? ICON : 0) + widthOf(text), GAP);
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: UIConfig.APPBAR_HEIGHT,
    paddingHorizontal: GAP / 2,
    backgroundColor: StaticColor.COLOR10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: StaticColor.COLOR8,
  },
  belowStatusBar: {
    height: UIConfig.APPBAR_HEIGHT + UIConfig.STATUSBAR_HEIGHT,
    paddingTop: UIConfig.STATUSBAR_HEIGHT,
  },
  side: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  evenSide: { flexGrow: 1, flexBasis: 0 },
  end: { justifyContent: 'flex-end' },
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', paddingHorizontal: GAP / 2 },
  text: { fontSize: TEXT },
  leftTitle: { flex: 1, alignItems: 'flex-start', paddingHorizontal: GAP / 2 },
  centredTitle: { flexShrink: 1, alignItems: 'center' },
  title: { fontSize: FontSize.CHARACTER2, fontWeight: 'bold' },
  more: { alignSelf: 'stretch' },
  list: { width: 145 },
  row: { height: 44, alignSelf: 'stretch' },
});
