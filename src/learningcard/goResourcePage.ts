import { DebugLog } from '#/common/utils/DebugLog';
import { goPage } from '#/host/kitestack';
import {
  clickEvent,
  subscriptionClickEvent,
  triggerCardClickAnalytics,
  type ClickOrigin,
} from './clickAnalytics';
import type { ResourceItem } from './records';
import { routeOf, subscriptionRouteOf } from './resourceAddress';
import { showUnsupported } from './showUnsupported';

function opener(findRoute: typeof subscriptionRouteOf, eventOf: (from?: ClickOrigin) => string | undefined) {
  return (
    id: string | undefined,
    type: string | undefined,
    item: ResourceItem,
    secretKey?: string,
    communityId?: string,
    from?: ClickOrigin,
  ): void => {
    const route = findRoute(id, type, item, secretKey, communityId);
    if (!route) showUnsupported();
    else if (goPage(route.address)) triggerCardClickAnalytics(eventOf(from), id || route.name);
    else DebugLog.log('CmpSupportModule is null');
  };
}

/** Opens the page of a resource, or says that it has none. */
export const goResourcePage = opener(routeOf, clickEvent);

/** The same for the subscriptions page. */
export const goSubscribedResourcePage = opener(subscriptionRouteOf, subscriptionClickEvent);
