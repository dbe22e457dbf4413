import { sendAnalytics } from '#/host/analytics';

/** Where a resource was tapped: on a card of a list, in a show window (of either kind), on a banner. */
export type ClickOrigin = 'from_card' | 'from_gallery' | 'from_gallery_new' | 'from_banner';

const LIST = 'CHANNEL_RESOURCELIST_VIEWRESOURCE_CLICKANDLOAD';
const RECOMMENDED = 'CHANNEL_VIEWRECOMMENDRESOURCE_CLICKANDLOAD';

const EVENTS: Readonly<Record<ClickOrigin, string | undefined>> = {
  from_card: LIST,
  from_gallery: RECOMMENDED,
  from_gallery_new: 'CHANNEL_NEWVIEWRECOMMENDRESOURCE_CLICKANDLOAD',
  from_banner: undefined,
};

export function clickEvent(from?: ClickOrigin): string | undefined {
  return from && EVENTS[from];
}

/** The subscriptions page counts every other tap as one in its list. */
export function subscriptionClickEvent(from?: ClickOrigin): string {
  return from === 'from_gallery' ? RECOMMENDED : LIST;
}

/** Reports a tap, where its event counts. Names without a text are left out. */
export function triggerCardClickAnalytics(
  event: string | undefined,
  resourceId: string,
  names: Readonly<Record<string, string | undefined>> = {},
): void {
  if (!event) return;
  const given = Object.entries(names).filter(([, text]) => text);
  sendAnalytics(event, { op_time: Date.now(), resourceId, ...Object.fromEntries(given) });
}
