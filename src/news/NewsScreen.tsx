import { Fragment, PureComponent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { pageUri } from '#/host/pageUri';
import { StackNavigatorHelper } from '#/navigator/StackNavigatorHelper';
import type { Navigation, ScreenHooks, ScreenProps } from '#/navigator/types';
import { CommonTitle } from '#/skin/CommonTitle';
import { CustomNavBar } from '#/skin/CustomNavBar';
import { EventType } from './constants/EventType';
import { emit } from './events';
import type { NewsNavigator, NewsRoute } from './navigator';
import { getInitialRoute } from './pageAddress';
import { pageOf } from './routes';
import { useNewsSelector } from './store/configureStore';
import { texts } from './texts';

interface State {
  navigation: Navigation;
  navigator: NewsNavigator;
  /** Counts the routes that the screen has shown: each gets a page of its own. */
  turn: number;
}

/**
 * The one screen class of the stack: it shows the page of a news route, below the header that the page describes.
 * The first screen opens without a route and shows what the host has asked for.
 */
export class NewsScreen extends PureComponent<ScreenProps, State> implements ScreenHooks {
  static screenName = 'news';

  override state: State = {
    navigation: this.props.navigation,
    navigator: navigatorOf(this.props.navigation),
    turn: 0,
  };

  private readonly isFirst = StackNavigatorHelper.isTopScreen(this.props.navigation.state.key);
  private hasAppeared = false;

  static getDerivedStateFromProps({ navigation }: ScreenProps, before: State): State | null {
    if (navigation === before.navigation) return null;
    return { navigation, navigator: navigatorOf(navigation), turn: before.turn + 1 };
  }

  screenDidAppear() {
    // The component has just opened with this page: that is no return to it.
    if (this.hasAppeared || !this.isFirst) this.tellFocus();
    this.hasAppeared = true;
  }

  override componentDidUpdate(_props: ScreenProps, { turn }: State) {
    if (turn !== this.state.turn) this.tellFocus();
  }

  private tellFocus() {
    emit(EventType.NAVIGATOR_ROUTE_ON_FOCUS, this.props.navigation.state.key);
  }

  override render() {
    const { navigator, turn } = this.state;
    const { text, overRideTitle, passProps = {}, ...route } = navigator.route;
    const Page = pageOf(route.routeName);
    const bizContextId = 'bizContextId' in passProps ? passProps.bizContextId : undefined;
    const Around = Page.isPerUser ? PerNewsUser : Fragment;
    return (
      <Around>
        <View style={styles.screen}>
          <CustomNavBar
            visible={Page.headerVisible?.()}
            isStackTop={this.isFirst && Boolean(pageUri()._jol_top_page)}
            title={
              Page.renderTitle?.(passProps, navigator, overRideTitle) ?? (
                <CommonTitle title={overRideTitle || text} />
              )
            }
            segmented={Page.renderSegmented?.(passProps, navigator)}
            right={Page.renderHeaderRight?.(passProps, navigator, bizContextId)}
            backButtonAccessibility={texts.accessible.back}
            onTapLeft={Page.overRideGoBack ?? navigator.pop}
          />
          <View style={styles.page}>
            <Page key={turn} {...passProps} navigator={navigator} />
          </View>
        </View>
      </Around>
    );
  }
}

/** A page and its header, which begin anew when the store does that for another user. */
function PerNewsUser({ children }: { children: ReactNode }) {
  const userChanges = useNewsSelector((state) => state.userChanges);
  return <Fragment key={userChanges}>{children}</Fragment>;
}

function navigatorOf(navigation: Navigation): NewsNavigator {
  const { key, params } = navigation.state;
  return {
    push: (route) => navigation.push(NewsScreen.screenName, { route }),
    pop: navigation.goBack,
    changePage: (route) => navigation.setParams({ route }),
    navigationState: { key },
    // Only a navigator puts a route among the parameters.
    route: (params?.route as NewsRoute | undefined) ?? getInitialRoute(),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  page: { flex: 1 },
});
