import type { TagNode } from '#/tag/records';
import { DEFAULT_VO, type ResourceQuery } from '../constants/ResourceQueryVo';
import type { TagChoice } from '../filters/tagChoice';
import type { Section } from '../records';
import { mergeSectionQuery, pickDefaultCatalog } from '../store/shapeQuery';
import type { ChannelPageProps } from './ChannelPageProps';

/* What a page searches its resources by. The page keeps what is wanted of it; its section adds the rest. */

/** What the page was opened with, or what a switch of tabs has left for it; on an X page else the last choice. */
export function firstQuery(page: ChannelPageProps, tagChoice?: TagChoice): ResourceQuery {
  const wish = page.channelItem.id === undefined ? undefined : page.getSecondPageEvent?.(page.channelItem.id);
  const { tagId, tagIds, sortType, timeStatus } = { ...page, ...wish };
  const tags = tagIds?.length ? tagIds : tagId ? [tagId] : undefined;
  // Links write 0 for no wish at all.
  const query = { ...DEFAULT_VO(), sort_type: sortType || undefined, time_status: timeStatus || undefined };
  if (!page.isXUi) return { ...query, tag_ids: tags };
  return { ...query, ...(tags ? beginWith(tags) : takeUp(tagChoice)) };
}

/** Has an X page choose this tag and the first ones below it, whatever was chosen before. */
export function beginWith(tag_ids_x?: ResourceQuery['tag_ids_x']): Partial<ResourceQuery> {
  return { tag_ids_x, tag_ids_no_user_first_x: true, tag_ids_no_user_first: undefined, catalog: undefined };
}

/** Goes on with what the user of an X page has chosen. */
export function takeUp({ catalog }: Partial<TagChoice> = {}): Partial<ResourceQuery> {
  if (!catalog) return beginWith();
  return { tag_ids_x: undefined, tag_ids_is_set: true, tag_ids_no_user_first: true, catalog };
}

/** The query with all that the section has searched by itself, as the filters show it and further pages need it. */
export function settledQuery(section: Section, wanted: ResourceQuery, tags?: TagNode): ResourceQuery {
  const { is_title_show, filter_type } = section.setting?.display ?? {};
  const query = pickDefaultCatalog(mergeSectionQuery(section, wanted), tags, is_title_show ? 1 : 2);
  const time_status = query.time_status ?? filter_type;
  // What the section has added counts as chosen from now on.
  return { ...query, time_status, section_id: section.id, tag_ids_is_set: true };
}

/**
 * Each search has a copy of its own, in each look and language. A page opens before it knows its section, so what that
 * searches by itself is no choice.
 */
export function cacheSuffix(
  query: ResourceQuery,
  { isXUi, language }: Pick<ChannelPageProps, 'isXUi' | 'language'>,
  section?: Section,
): string {
  const { tag_ids, tag_ids_x, tag_ids_is_set, catalog, sort_type, time_status, is_free } = query;
  const { order_type, filter_type } = section?.setting?.display ?? {};
  const tags = tag_ids?.length ? tag_ids : tag_ids_is_set ? [] : undefined;
  const chosen = [
    isXUi ? [catalog ?? tag_ids_x] : tags,
    sort_type === order_type ? undefined : sort_type,
    time_status === filter_type ? undefined : time_status,
    is_free,
  ];
  return `${chosen.some((one) => one !== undefined) ? JSON.stringify(chosen) : ''}${language ?? ''}`;
}
