import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeHostPage } from '#/host/kitestack';
import { pageUri } from '#/host/pageUri';
import { isRTL } from '#/host/platform';
import { BackButton } from './BackButton';
import { DropDownItem } from './DropDownItem';
import { NavigatorHelper } from './NavigatorHelper';
import { NavigatorImage } from './NavigatorImage';
import { NavigatorItem } from './NavigatorItem';
import { NavigatorMenu } from './NavigatorMenu';
import moreIcon from './res/general_top_icon_more_normal.png';
import type { MenuItem, NavigationContext, NavigationOptions, NavigationOptionsFunction } from './types';

const FIRST_KEY = /^Init-/;
const FIRST_KEY_OF_HOST = /id-\d+-0/i;
const MOST_BUTTONS = 2;
const LIST_WIDTH = 145;
const LIST_ROW = 45;
const MOST_ROWS = 5;

interface MenuClasses {
  never: MenuItem[];
  ifRoom: MenuItem[];
  always: MenuItem[];
}

/** Builds the header of a stack's screen: its back button, its buttons and its overflow list. */
export class StackNavigatorHelper extends NavigatorHelper {
  private tintColor?: string;
  private menuLayout?: unknown;

  /** Tells whether a route key is that of the stack's first screen. */
  static isTopScreen(key: string): boolean {
    return FIRST_KEY.test(key) || FIRST_KEY_OF_HOST.test(key);
  }

  convertOptions() {
    return typeof this._navigationOptions === 'function'
      ? this.renderNewHeader()
      : this.withBothSides(this._navigationOptions, {});
  }

  renderNewHeader = (): NavigationOptionsFunction => {
    const optionsOf = this._navigationOptions as NavigationOptionsFunction;
    return (context) => this.withBothSides(optionsOf(context), context);
  };

  private withBothSides(options: NavigationOptions, context: NavigationContext): NavigationOptions {
    const headerLeft = this.renderLeftHeader(options, context);
    const headerRight = this.renderRightHeader(options);
    return { ...options, headerLeft, headerRight };
  }

  renderLeftHeader = (options: NavigationOptions, { navigation }: NavigationContext): ReactNode => {
    const { headerLeft, headerTintColor, backStyle } = options;
    const leavesHostPage =
      !pageUri()._jol_top_page && navigation && StackNavigatorHelper.isTopScreen(navigation.state.key);
    if (headerLeft || !leavesHostPage) return headerLeft;

    if (!backStyle) return <BackButton tintColor={headerTintColor} onPress={closeHostPage} />;
    return (
      <NavigatorItem
        style={{ item: styles.ownBack }}
        callback={closeHostPage}
        tintColor={headerTintColor}
        {...backStyle}
      />
    );
  };

  renderRightHeader = (options: NavigationOptions): ReactNode => {
    this.tintColor = options.headerTintColor;
    if (options.headerRight) return options.headerRight;
    if (options.menuLayout) this.menuLayout = options.menuLayout;
    return options.menus ? this._renderHeaderRight(options) : undefined;
  };

  _renderHeaderRight = ({ menus, menuLayout, listItem }: NavigationOptions): ReactNode => {
    if (!Array.isArray(menus)) {
      console.error('type of menus is not Array');
      return undefined;
    }
    if (menus.length === 0) return undefined;
    const { never, ifRoom, always } = this._classifyMenus(menus as readonly MenuItem[]);
    return (
      <View style={styles.right}>
        {this._renderHeaderRightItems(always)}
        {this._renderHeaderRightDrop(listItem, [...never, ...ifRoom], menuLayout)}
      </View>
    );
  };

  _classifyMenus = (menus: readonly MenuItem[]): MenuClasses => {
    const classes: MenuClasses = { never: [], ifRoom: [], always: [] };
    for (const item of menus) {
      const place = item.showAsAction || 'never';
      if (place !== 'never' && place !== 'ifRoom' && place !== 'always') {
        console.error(`Error: wrong value '${place}' for showAsAction.`);
        continue;
      }
      classes[place].push(item);
      if (place === 'always' && classes.always.length > MOST_BUTTONS) {
        console.error('number of menus which type is always is more than 2.');
      }
    }
    return classes;
  };

  _renderHeaderRightItems = (always: readonly MenuItem[]) =>
    always.map((item, index) => (
      <NavigatorItem key={index} tintColor={this.tintColor} menuLayout={this.menuLayout} {...item} />
    ));

  _renderHeaderRightDrop = (listItem: unknown, overflow: readonly MenuItem[] = [], _menuLayout?: unknown) => {
    if (overflow.length === 0) return undefined;
    const height = LIST_ROW * Math.min(overflow.length, MOST_ROWS);
    return [
      <DropDownItem
        key="more"
        dropdownStyle={{ width: LIST_WIDTH, height, borderRadius: 3 }}
        options={overflow}
        renderRow={this._renderMenu}
        onSelect={this._dropdown_select}
        image={<NavigatorImage image={moreIcon} tintColor={this.tintColor} style={mirrored()} />}
        item={listItem}
      />,
    ];
  };

  // The list dims a touched row and answers the touch; the row only draws.
  _renderMenu = ({ title, image, view, style }: MenuItem) => (
    <View style={styles.row}>
      <NavigatorMenu menuLayout={this.menuLayout} title={title} image={image} view={view} style={style} />
    </View>
  );

  _dropdown_select = (_index: number, item: MenuItem): false | undefined => {
    if (!item.callback) return undefined;
    item.callback();
    return false;
  };

  _dropdown_renderSeparator = (_sectionId: string, rowId: string, _highlighted?: boolean) => (
    <View key={`spr_${rowId}`} />
  );
}

function mirrored() {
  return isRTL() ? styles.mirrored : undefined;
}

const styles = StyleSheet.create({
  ownBack: { marginStart: 10 },
  mirrored: { transform: [{ scaleX: -1 }] },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginEnd: 10,
    backgroundColor: 'transparent',
  },
  row: { height: 44, alignSelf: 'stretch' },
});
