import { addPathParams } from '#/common/utils/requestPath';
import { answerOf } from '#/host/json';
import type { Id } from '#/common/utils/isSameId';
import { prepareCard } from '#/learningcard/prepareCard';
import type { TagNode } from '#/tag/records';
import {
  SECTION_TYPE_ALL_RESOURCE,
  SECTION_TYPE_CHANNEL_RESOURCE,
  SECTION_TYPE_CONTENT_LIBRARY,
} from '../constants/Constants';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { pageOf, type ResourcePage, type Section } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { CacheTag } from './cache';
import { readTagTree } from './readTagNode';
import type { ServiceAccess } from './ServiceAccess';

/* Lists of resources with the tags to filter them: where they come from, and where the phone keeps their copies. */

/** A channel's own resources, those of all channels, or those of a content library. */
export type ResourceKind = 'channel' | 'pool' | 'library';

const TAGS_PATH = {
  channel: Api.GET_CHANNEL_TAGS,
  pool: Api.GET_RESOURCE_POOL_TAGS,
  library: Api.GET_CHANNEL_CONTENT_CATALOGS,
};
const RESOURCES_PATH = {
  channel: Api.GET_CHANNEL_RESOURCES,
  pool: Api.GET_RESOURCE_POOL_RESOURCES,
  library: Api.GET_CHANNEL_CONTENT,
};

/** Which kind a section lists; nothing for a section without such a list. */
export function resourceKind({ type }: Section): ResourceKind | undefined {
  switch (type) {
    case SECTION_TYPE_CHANNEL_RESOURCE:
      return 'channel';
    case SECTION_TYPE_ALL_RESOURCE:
      return 'pool';
    case SECTION_TYPE_CONTENT_LIBRARY:
      return 'library';
    default:
      return undefined;
  }
}

/** The names of the copies. They belong to the page that shows the list, and its first page to the page's filter. */
export function resourceKeys(kind: ResourceKind, pageId: Id, cacheSuffix = '') {
  const [tags, resources] =
    kind === 'channel'
      ? [CacheTag.CHANNEL_TAGS, CacheTag.CHANNEL_RESOURCE]
      : [CacheTag.RESOURCE_POOL_TAGS, CacheTag.RESOURCE_POOL_RESOURCES];
  return { tags: `${tags}${pageId}`, resources: `${resources}${pageId}${cacheSuffix}` };
}

/** `id` is that of the channel or library. There may be no tags at all. */
export function requestTags(kind: ResourceKind, id: Id, access: ServiceAccess): Promise<TagNode | undefined> {
  return request('GET', kind, TAGS_PATH[kind], id, access, undefined, readTags);
}

export function requestResources(
  kind: ResourceKind,
  id: Id,
  query: ResourceQuery,
  access: ServiceAccess,
): Promise<ResourcePage> {
  return request('POST', kind, RESOURCES_PATH[kind], id, access, JSON.stringify(query), readPage);
}

const readTags = answerOf(readTagTree, undefined);
const readPage = answerOf(pageOf(prepareCard), { items: [] });

function request<Answer>(
  method: string,
  kind: ResourceKind,
  api: string,
  id: Id,
  { host, chost, appKey, bizType }: ServiceAccess,
  body: string | undefined,
  read: (answer: unknown) => Answer,
): Promise<Answer> {
  const isLibrary = kind === 'library';
  const path = addPathParams(api, isLibrary ? '{library_id}' : '{channel_id}', id);
  const headers = buildRequestHeaders(appKey, bizType);
  return sendChannelRequest(method, isLibrary ? chost : host, path, body, headers, read);
}
