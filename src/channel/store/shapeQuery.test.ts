import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { Section, SectionData, SectionDisplay } from '../records';
import { mergeSectionQuery, pickDefaultCatalog, tagIdsToCatalog } from './shapeQuery';

const catalog = (...entries: (string | number)[][]) => ({ items: entries.map((ids) => ({ ids })) });

test.each<
  [what: string, query: ResourceQuery, data: SectionData, display: SectionDisplay, sent: ResourceQuery]
>([
  [
    "the section's tag, order and time stand in for a choice",
    { page_no: 0 },
    { tag_id: 3, group_names: ['g'] },
    { is_tag_show: true, order_type: 2, filter_type: 1 },
    { page_no: 0, group_names: ['g'], catalog: catalog([3]), sort_type: 2, time_status: 1 },
  ],
  [
    'a choice for this section stays whole',
    { section_id: '7', sort_type: 1, tag_ids_is_set: true },
    { tag_id: 3, content_types: ['x'] },
    { is_tag_show: true, order_type: 2 },
    { section_id: '7', sort_type: 1, content_types: ['x'] },
  ],
  [
    'each chosen tag is an entry of its own',
    { tag_ids: ['a', 'b'] },
    { catalogs_ids: [1] },
    { is_catalog_show: true, filter_type: 0 },
    { catalog: catalog(['a'], ['b']) },
  ],
  [
    'all default catalogues are one entry, even none of them',
    {},
    { catalogs_ids: [] },
    { is_catalog_show: true },
    { catalog: catalog([]) },
  ],
  [
    'who has chosen nothing gets no default',
    { tag_ids_is_set: true, tag_ids: null },
    { catalogs_ids: [1] },
    { is_catalog_show: true },
    {},
  ],
])('%s', (_what, query, data, display, sent) => {
  const section: Section = { id: 7, type: 4, setting: { data, display } };
  const body = JSON.stringify(tagIdsToCatalog(mergeSectionQuery(section, query)));
  expect(JSON.parse(body)).toEqual(sent);
});

describe('the first choice out of a tag tree', () => {
  const wants = { tag_ids_no_user_first_x: true };
  const tree = {
    id: 'root',
    children: [
      { id: 1, children: [{ id: 11, children: [{ id: 111, code: 'deep' }] }] },
      { id: 2, children: [{ id: 21 }, { id: 22 }] },
      { id: 3 },
    ],
  };
  test.each<[ResourceQuery, level: 1 | 2, chosen: string | number | undefined]>([
    [wants, 1, 11],
    [wants, 2, 'deep'],
    [{ ...wants, tag_ids_x: ['2'] }, 2, 21],
    [{ ...wants, tag_ids_x: [3] }, 1, 3],
    [{ ...wants, tag_ids_x: [22] }, 2, 22],
    [{ ...wants, tag_ids_no_user_first: true }, 1, undefined],
    [{}, 1, undefined],
  ])('%j on level %d is %s', (query, level, chosen) => {
    const { catalog } = pickDefaultCatalog(query, tree, level);
    expect(catalog?.items[0]?.ids[0]).toBe(chosen);
  });
});
