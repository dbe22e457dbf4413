import { DebugLog } from '#/common/utils/DebugLog';
import { pageParams, pageUri } from '#/host/pageUri';
import { QZStackNavigator } from './QZStackNavigator';
import type { NavigationParams, RouteConfig, ScreenClass } from './types';

type PageParams = ReturnType<typeof pageParams>;

interface Routes extends RouteConfig {
  /** The pages that other components open by name: their screens, and what of the page's parameters they get. */
  pages?: Readonly<
    Record<string, { screen: ScreenClass; params: (page: PageParams) => NavigationParams | null }>
  >;
}

/**
 * A component's route configuration. It chooses the stack's first screen by the page request, when the request is
 * for this component; a page name that it does not know opens the main screen.
 */
export function defineRoutes(componentId: string, { pages = {}, ...routeConfig }: Routes): RouteConfig {
  const chooseFirst = () => {
    const { _jol_page_name: name = '', _jol_component_id: requestedId } = pageUri();
    // Parameter values can be keys, so only their names are told.
    DebugLog.log('page request', requestedId, name, Object.keys(pageParams()));

    if (requestedId !== componentId) {
      DebugLog.log('the stack opens with its main screen');
      return;
    }
    const page = Object.hasOwn(pages, name) ? pages[name] : undefined;
    const initialRouteName = (page?.screen ?? routeConfig.mainScreen).screenName;
    const initialRouteParams = page ? page.params(pageParams()) : null;
    QZStackNavigator.stackConfig = { ...QZStackNavigator.stackConfig, initialRouteName, initialRouteParams };
    DebugLog.log('the stack opens with', initialRouteName);
  };
  return { ...routeConfig, chooseFirst };
}
