import isEqual from 'lodash/isEqual';
import { useEffect, useMemo } from 'react';
import { isSameId, type Id } from '#/common/utils/isSameId';
import type { CatalogFilter, TagNode } from '#/tag/records';
import { SHOW_TAG_SECOND, SHOW_TAG_THIRD } from '../constants/ResourceQueryVo';
import { beginWith, takeUp } from '../pages/pageQuery';
import { catalogOf, chosenOf, tagLevels } from '../store/tagLevels';
import type { FiltersProps } from './FiltersProps';
import { searchAnew } from './searchAnew';
import { forgetTagChoice, storeTagChoice, type TagChoice } from './tagChoice';

/** The tags that narrow an X page, one on each level. The next visit begins with the same ones. */
export function useTagLevels(props: FiltersProps) {
  const { page, data } = props;
  const { tags, section, contentId, query, lastChoice, refreshResources } = data;
  const owners = [contentId, page.channelItem.id].filter((id): id is Id => Boolean(id));

  const remembered = lastChoice?.levels ?? NOTHING;
  const wanted = query.tag_ids_x?.[0];
  const levels = useMemo(() => tagLevels(tags, remembered, wanted), [tags, remembered, wanted]);
  const maxLevel = section?.setting?.display?.is_title_show ? SHOW_TAG_SECOND : SHOW_TAG_THIRD;
  const catalog = catalogOf(levels, maxLevel);

  // What was chosen on the last visit may be gone from the tree, or all of it.
  useEffect(() => {
    if (!tags || isEqual(catalog, query.catalog)) return;
    if (catalog) {
      refreshResources(takeUp({ catalog }));
      void storeTagChoice(owners, { levels: chosenOf(levels), catalog });
    } else if (query.tag_ids_no_user_first) {
      refreshResources(beginWith());
      forgetTagChoice(owners);
    }
  });

  /** `catalog` is what the choice narrows the resources to. */
  const choose = (tag: TagNode, level: number, catalog: CatalogFilter) => {
    const chosen = chosenOf(levels);
    const isSame = isSameId(chosen.get(level)?.id, tag.id) && level < maxLevel;
    const kept = [...chosen].filter(([other]) => other < level || (isSame && other > level));
    const next: TagChoice = { levels: new Map([...kept, [level, tag]]), catalog };
    void storeTagChoice(owners, next);
    // Nothing here shows in which order a link has asked for the resources, so it holds until the next choice.
    searchAnew(props, { ...takeUp(next), sort_type: section?.setting?.display?.order_type }, true, next);
  };
  return { levels, maxLevel, hasTags: catalog !== undefined, choose };
}

const NOTHING: ReadonlyMap<number, TagNode> = new Map();
