import { appKeyHeader } from '#/common/utils/appKeyHeader';
import type { Id } from '#/common/utils/isSameId';
import { requestJson } from '#/common/utils/requestJson';
import { addQuery } from '#/common/utils/requestPath';
import { asFlag, asNumber, asText, listOf, recordOf } from '#/host/json';
import { getServiceConfig } from '#/host/kitestack';

/* The service that knows to which tags of a channel the user has subscribed: always to a combination as a whole. */

const CHANNEL = 'com.qz.tov.component.ele-channel';
const SUBSCRIBE = '/v2/tag_subscribes';
const SUBSCRIBE_EXISTED = '/v2/tag_subscribes/actions/exist';

export interface Combination {
  appKey: string;
  channelId: Id;
  channelType: string;
  tagIds: readonly Id[];
}

export async function isTagSubscribed2Server(combination: Combination): Promise<boolean> {
  const answer = await send('GET', withQuery(SUBSCRIBE_EXISTED, combination), combination);
  return needed(readExisted(answer)).existed;
}

export async function subscribeTag2Server(combination: Combination) {
  const { channelId, channelType, tagIds } = combination;
  const body = { channel_id: channelId, channel_type: channelType, tag_ids: tagIds };
  return needed(readChange(await send('POST', SUBSCRIBE, combination, body)));
}

export async function unsubscribeTag2Server(combination: Combination) {
  return needed(readChange(await send('DELETE', withQuery(SUBSCRIBE, combination), combination)));
}

const readExisted = recordOf({ existed: asFlag }, 'existed');

/** How many subscriptions the user has now, and the tags that this one is about. */
const readChange = recordOf({ subscribe_num: asNumber, tags: listOf(recordOf({ title: asText })) });

function needed<Answer>(answer: Answer | undefined): Answer {
  if (answer === undefined) throw new Error('The answer is of another kind');
  return answer;
}

function withQuery(path: string, { channelId, channelType, tagIds }: Combination): string {
  return addQuery(path, { channel_id: channelId, channel_type: channelType, tag_ids: tagIds.join(',') });
}

async function send(method: string, path: string, { appKey }: Combination, body?: unknown): Promise<unknown> {
  const { channel_host = '' } = await getServiceConfig(CHANNEL, 'channel_host');
  return requestJson({ method, address: channel_host + path, headers: appKeyHeader(appKey), body });
}
