import { Component, type RefAttributes } from 'react';
import { BackHandler, Keyboard, StyleSheet, View } from 'react-native';
import { texts } from '#/common/texts';
import { noteChange } from '#/common/utils/secondTap';
import { FailState } from '#/common/views/widget/state/FailState';
import { closeHostPage } from '#/host/kitestack';
import { pageUri } from '#/host/pageUri';
import { ExitBar, ExitBarContext } from './ExitBar';
import { NotFound } from './NotFound';
import { ScreenGuard } from './ScreenGuard';
import { StackCard } from './StackCard';
import { StackHeader } from './StackHeader';
import { StackNavigatorHelper } from './StackNavigatorHelper';
import { touchGuard } from './touchGuard';
import type {
  Navigation,
  NavigationParams,
  RouteConfig,
  ScreenClass,
  ScreenHooks,
  ScreenProps,
} from './types';

export interface StackConfig {
  initialRouteName?: string;
  initialRouteParams?: NavigationParams | null;
  [further: string]: unknown;
}

interface Route {
  key: string;
  Screen: ScreenClass;
  params?: NavigationParams | null;
  navigation: Navigation;
  /** Absent where the screen declares none: such a screen draws its own bar. */
  header?: StackNavigatorHelper;
  leaving: boolean;
}

interface State {
  routes: readonly Route[];
}

/** The stack of a bundle's screens. What lies under the top screen stays mounted, as it was left. */
export class QZStackNavigator extends Component<RouteConfig, State> {
  /** A route configuration may replace this by a copy that names the first screen. */
  static stackConfig: StackConfig = {};

  private pushed = 0;
  private routes: readonly Route[];
  private readonly screens = new Map<string, ScreenHooks>();
  private shownKey?: string;
  private backKey?: { remove(): void };

  constructor(props: RouteConfig) {
    super(props);
    const { initialRouteName, initialRouteParams } = QZStackNavigator.stackConfig;
    const Screen = initialRouteName === undefined ? props.mainScreen : this.screenNamed(initialRouteName);
    this.routes = [this.createRoute(`Init-${Screen.screenName}`, Screen, initialRouteParams)];
    this.state = { routes: this.routes };
  }

  override componentDidMount() {
    this.backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      const top = this.top();
      if (top === this.routes[0]) return false;
      this.pop(top.key);
      return true;
    });
    this.tellScreens();
  }

  override componentDidUpdate() {
    this.tellScreens();
  }

  override componentWillUnmount() {
    this.backKey?.remove();
  }

  private screenNamed(name: string): ScreenClass {
    const { mainScreen, restScreens } = this.props;
    return [mainScreen, ...restScreens].find((Screen) => Screen.screenName === name) ?? NotFound;
  }

  private createRoute(key: string, Screen: ScreenClass, params?: NavigationParams | null): Route {
    const options = Screen.qzNavigationOptions;
    return {
      key,
      Screen,
      params,
      navigation: this.createNavigation(key),
      header: options && new StackNavigatorHelper(options),
      leaving: false,
    };
  }

  private createNavigation(key: string): Navigation {
    const stateOf = () => ({ key, params: this.routes.find((route) => route.key === key)?.params });
    return {
      get state() {
        return stateOf();
      },
      setParams: (params) => {
        // The header may have other buttons then.
        noteChange();
        this.change(key, (route) => ({
          ...route,
          params: { ...route.params, ...params },
          // A new object tells the screen to look at its parameters again.
          navigation: this.createNavigation(key),
        }));
      },
      push: (screenName, params) => {
        // A second tap came before the next screen, or an answer came after the user had left.
        if (this.top().key !== key) return;
        // A field of this screen stays where it is, but what is typed now is not for it.
        Keyboard.dismiss();
        this.commit([
          ...this.routes,
          this.createRoute(`route-${++this.pushed}`, this.screenNamed(screenName), params),
        ]);
      },
      goBack: () => this.pop(key),
    };
  }

  private commit(routes: readonly Route[]) {
    this.routes = routes;
    this.setState({ routes });
  }

  private change(key: string, change: (route: Route) => Route) {
    this.commit(this.routes.map((route) => (route.key === key ? change(route) : route)));
  }

  private pop(key: string) {
    Keyboard.dismiss();
    if (key === this.routes[0]?.key) closeHostPage();
    else this.change(key, (route) => ({ ...route, leaving: true }));
  }

  private remove(key: string) {
    this.commit(this.routes.filter((route) => route.key !== key));
  }

  /** The stack never runs empty: its first route stays until the host closes the page. */
  private top(): Route {
    return this.routes.findLast((route) => !route.leaving) as Route;
  }

  private tellScreens() {
    const { key } = this.top();
    if (key === this.shownKey) return;
    if (this.shownKey !== undefined) this.tell(this.shownKey, 'screenDidDisappear');
    this.shownKey = key;
    this.tell(key, 'screenDidAppear');
  }

  /** A screen that fails here must not take the stack with it. */
  private tell(key: string, hook: keyof ScreenHooks) {
    try {
      this.screens.get(key)?.[hook]?.();
    } catch (error) {
      console.error(error);
    }
  }

  private renderRoute = (route: Route, index: number) => {
    const { key, navigation, header, leaving } = route;
    const Screen = route.Screen as React.ComponentType<ScreenProps & RefAttributes<ScreenHooks>>;
    const isDeeper = index > 0;
    const exitBar = <StackHeader navigation={navigation} canGoBack={isDeeper || !pageUri()._jol_top_page} />;
    return (
      <StackCard
        key={key}
        first={!isDeeper}
        covered={index < this.routes.indexOf(this.top())}
        leaving={leaving}
        onGone={() => this.remove(key)}
      >
        {header ? (
          <ScreenGuard source={navigation} instead={() => exitBar}>
            <StackHeader helper={header} navigation={navigation} canGoBack={isDeeper} />
          </ScreenGuard>
        ) : null}
        <View style={styles.body}>
          <ExitBarContext value={header ? null : exitBar}>
            <ScreenGuard
              instead={(retry) => (
                <>
                  <ExitBar />
                  <FailState {...texts.failState} title={texts.pageError} action={retry} />
                </>
              )}
            >
              <Screen
                navigation={navigation}
                ref={(screen) => {
                  if (screen) this.screens.set(key, screen);
                  else this.screens.delete(key);
                }}
              />
            </ScreenGuard>
          </ExitBarContext>
        </View>
      </StackCard>
    );
  };

  override render() {
    return (
      <View {...touchGuard} style={styles.stack}>
        {this.state.routes.map(this.renderRoute)}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  body: { flex: 1 },
});
