import isEqual from 'lodash/isEqual';
import omit from 'lodash/omit';
import pick from 'lodash/pick';
import type { TagNode } from '#/tag/records';
import { DEFAULT_VO, TIME_STATUS_ALL, type ResourceQuery } from '../constants/ResourceQueryVo';
import type { Section } from '../records';
import { isSameId } from '#/common/utils/isSameId';
import { catalogOf, tagLevels } from './tagLevels';

/* How a page's resource query becomes what a section's resources are searched by. */

/** A query that was made for a section which the page has no more does not hold for the section in its place. */
export function unlessGone(sections: readonly Section[], query: ResourceQuery): ResourceQuery {
  const { section_id } = query;
  const isGone = section_id !== undefined && !sections.some(({ id }) => isSameId(id, section_id));
  return isGone ? DEFAULT_VO() : query;
}

/** Fills in what the section searches by itself. What the user has chosen for the section stays. */
export function mergeSectionQuery(section: Section, query: ResourceQuery): ResourceQuery {
  const { data = {}, display = {} } = section.setting ?? {};
  const { tag_ids_is_set: hasChosen, ...merged } = {
    ...query,
    ...pick(data, 'group_names', 'content_types'),
  };
  if (isSameId(query.section_id, section.id)) return merged;

  if (!merged.tag_ids?.length) {
    if (display.is_tag_show && data.tag_id) merged.tag_ids = [data.tag_id];
    else if (display.is_catalog_show && data.catalogs_ids && !hasChosen) {
      merged.catalog = { items: [{ ids: data.catalogs_ids }] };
      // The services do not look at these beside a catalogue, but the filters show them as chosen.
      merged.tag_ids = data.catalogs_ids;
    }
  }
  merged.sort_type ??= display.order_type;
  if (display.filter_type !== TIME_STATUS_ALL) merged.time_status ??= display.filter_type;
  return merged;
}

/** The services know tags as catalogue filters only, with one entry for each. */
export function tagIdsToCatalog(query: ResourceQuery): ResourceQuery {
  const { tag_ids, ...rest } = query;
  if (!tag_ids?.length || query.catalog?.items.length) return rest;
  return { ...rest, catalog: { items: tag_ids.map((id) => ({ ids: [id] })) } };
}

/**
 * Chooses the tag that the query names, and the first ones where it leaves a choice, if it asks for that and the user
 * has made none. `level` tells how deep to go.
 */
export function pickDefaultCatalog(
  query: ResourceQuery,
  tree: TagNode | undefined,
  level: 1 | 2,
): ResourceQuery {
  const { tag_ids_no_user_first_x: wantsChoice, tag_ids_no_user_first: hasChoice, tag_ids_x } = query;
  if (!wantsChoice || hasChoice) return query;
  const catalog = catalogOf(tagLevels(tree, new Map(), tag_ids_x?.[0]), level);
  return catalog ? { ...query, catalog } : query;
}

export function addRecommendWeekTag(query: ResourceQuery, week: string | undefined): ResourceQuery {
  return week ? { ...query, custom_tags: { items: [{ ids: [week] }] } } : query;
}

/** Whether two queries search for the same, whichever page of it they want. */
export function isSameSearch(one: ResourceQuery | undefined, other: ResourceQuery | undefined): boolean {
  return isEqual(omit(one, 'page_no', 'page_total'), omit(other, 'page_no', 'page_total'));
}
