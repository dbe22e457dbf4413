import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

export type NavigationParams = Readonly<Record<string, unknown>>;

/** What a screen knows of its place on the stack. A new object stands for changed parameters. */
export interface Navigation {
  readonly state: { readonly key: string; readonly params?: NavigationParams | null };
  /** Lays these over the screen's parameters and builds its header anew. */
  setParams: (params: NavigationParams) => void;
  /** Opens a screen above this one, unless there is one already or this one has been left. */
  push: (screenName: string, params?: NavigationParams) => void;
  /** Leaves this screen; the first screen closes the host page. */
  goBack: () => void;
}

export interface NavigationContext {
  navigation?: Navigation;
}

export interface HeaderItemStyle {
  item?: StyleProp<ViewStyle>;
  title?: StyleProp<TextStyle>;
  image?: StyleProp<ImageStyle>;
}

export interface MenuItem {
  title?: string;
  image?: ImageSourcePropType;
  view?: ReactElement;
  style?: HeaderItemStyle;
  callback?: () => void;
  /** "always" stands in the header; "ifRoom", "never" and nothing stand in its overflow list. */
  showAsAction?: string;
  tintColor?: string;
}

export interface NavigationOptions {
  title?: string;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  headerTintColor?: string;
  backStyle?: Omit<MenuItem, 'showAsAction'>;
  menus?: readonly MenuItem[];
  menuLayout?: unknown;
  listItem?: unknown;
  [further: string]: unknown;
}

export type NavigationOptionsFunction = (context: { navigation: Navigation }) => NavigationOptions;
export type ScreenOptions = NavigationOptions | NavigationOptionsFunction;

export interface ScreenProps {
  navigation: Navigation;
}

/** A screen may say when it wants to hear that it came into view or left it. */
export interface ScreenHooks {
  screenDidAppear?(): void;
  screenDidDisappear?(): void;
}

export type ScreenClass = ComponentType<ScreenProps> & {
  screenName: string;
  qzNavigationOptions?: ScreenOptions;
};

export interface RouteConfig {
  /** Chooses the first screen by the page request. Called each time the host asks for the root. */
  chooseFirst?: () => void;
  /** The screen that the stack opens with when nothing else is chosen. */
  mainScreen: ScreenClass;
  restScreens: readonly ScreenClass[];
}
