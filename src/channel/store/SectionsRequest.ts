import type { Id } from '#/common/utils/isSameId';
import type { ServiceAccess } from '../api';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { Section } from '../records';

export interface SectionsCopy {
  channelId?: Id;
  /** Shows this content library in place of a channel. */
  libraryId?: Id;
  /** What the page's filter adds to the names of the copies. */
  cacheSuffix?: string;
  /** A library without catalogue, order and time filter. */
  simpleLibrary?: boolean;
  query?: ResourceQuery;
}

export interface SectionsRequest extends SectionsCopy, ServiceAccess {
  query: ResourceQuery;
  /** For another user: how many pages of resources he has before him. */
  resourcePages?: number;
  /** For whoever reads on: what he sees. Recommendations among it stay, however many pages he has read. */
  shown?: readonly Section[];
  /** For the first load: a page that has a copy to show does not show that it loads. */
  cacheFirst?: boolean;
  /** A library in titled columns shows what is recommended this week. */
  weekFlag?: boolean;
}
