import type { Id } from '#/common/utils/isSameId';
import type { ResourceKind } from '../api';
import {
  SECTION_TYPE_ALL_RESOURCE,
  SECTION_TYPE_CHANNEL_RESOURCE,
  SECTION_TYPE_CONTENT_LIBRARY,
} from '../constants/Constants';
import type { Section } from '../records';
import { CacheTag } from './cache';

/* The lists of resources that sections show, and where the phone keeps their copies. */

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

/** The names of the copies: by the page that shows the list, and for its resources also by the page's filter. */
export function resourceKeys(kind: ResourceKind, pageId: Id, cacheSuffix = '') {
  const [tags, resources] =
    kind === 'channel'
      ? [CacheTag.CHANNEL_TAGS, CacheTag.CHANNEL_RESOURCE]
      : [CacheTag.RESOURCE_POOL_TAGS, CacheTag.RESOURCE_POOL_RESOURCES];
  return { tags: `${tags}${pageId}`, resources: `${resources}${pageId}${cacheSuffix}` };
}
