import { appKeyHeader } from '#/common/utils/appKeyHeader';
import type { Id } from '#/common/utils/isSameId';
import { inSession } from '#/common/utils/inSession';
import { requestJson } from '#/common/utils/requestJson';
import { addPathParams, addQuery } from '#/common/utils/requestPath';
import { answerOf, asNumber, asText, asTextOrNumber, isRecord, listOf, recordOf } from '#/host/json';
import { readResource, type ResourceItem } from '#/learningcard/records';

/* The service that lists the user's subscriptions, and the one at which they are made and cancelled. */

const GET_SUBSCRIBES_QUERY = '/v1/mine/tag_subscribes';
const GET_CURRENT_TIMES = '/v2/services/current_times';
const DELETE_SUBSCRIBES = '/v2/tag_subscribes/{tag_subscribe_id}';
const PUT_SUBSCRIBES_READ = '/v2/tag_subscribes/actions/read';

const PAGE_SIZE = 10;

/** A resource, and when something about it changed in its channel. */
export interface SubscribedResource extends ResourceItem {
  channel_update_time?: string;
  create_time?: string;
}

/** A combination of a channel's tags that the user has subscribed to, with the newest of what is under them. */
export type TagSubscribeGroup = NonNullable<ReturnType<typeof readGroup>>;
export type SubscribedTag = NonNullable<TagSubscribeGroup['tags']>[number];
export type SubscriptionPage = NonNullable<ReturnType<typeof readPage>>;

const readTimes = recordOf({ channel_update_time: asText, create_time: asText });

function readSubscribed(value: unknown): SubscribedResource | undefined {
  if (!isRecord(value)) return undefined;
  const { extra, ...resource } = readResource(value);
  // Show windows would take the picture in it before the resource's own.
  return { ...resource, ...readTimes(value), extra: extra && { ...extra, cover_url: undefined } };
}

const readGroup = recordOf({
  subscribe_id: asTextOrNumber,
  channel_id: asTextOrNumber,
  channel_name: asText,
  tags: listOf(recordOf({ id: asTextOrNumber, title: asText })),
  resources: recordOf({ items: listOf(readSubscribed) }),
});

const readPage = answerOf(
  recordOf({ count: asNumber, items: listOf(readGroup) }, 'count', 'items'),
  undefined,
);
const readTime = recordOf({ current_time: asText });

/** A page of the groups, and how many there are in all. Pages count from 0. */
export async function requestSubscriptions(host: string, appKey: string, pageNo: number) {
  const path = addQuery(GET_SUBSCRIBES_QUERY, { page_no: pageNo, page_size: PAGE_SIZE });
  return readPage(await inSession(() => requestSubscriptionApi('GET', host, path, appKey)));
}

/** The server's clock, as the services write times. */
export async function requestCurrentTime(channelHost: string, appKey: string): Promise<string> {
  const answer = await requestSubscriptionApi('GET', channelHost, GET_CURRENT_TIMES, appKey);
  return readTime(answer)?.current_time ?? '';
}

export async function requestCancel(channelHost: string, appKey: string, tagSubscribeId: Id): Promise<void> {
  const path = addPathParams(DELETE_SUBSCRIBES, '{tag_subscribe_id}', tagSubscribeId);
  await requestSubscriptionApi('DELETE', channelHost, path, appKey);
}

export async function requestMarkRead(channelHost: string, appKey: string): Promise<void> {
  await requestSubscriptionApi('PUT', channelHost, PUT_SUBSCRIBES_READ, appKey);
}

function requestSubscriptionApi(method: string, host: string, path: string, appKey: string) {
  return requestJson({ method, address: host + path, headers: appKeyHeader(appKey) });
}
