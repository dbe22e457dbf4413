import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { Section } from '../records';
import { cacheSuffix, settledQuery } from './pageQuery';

const section: Section = { id: 1, type: 4, setting: { display: { order_type: 3, filter_type: 2 } } };
const suffix = (query: ResourceQuery, isXUi = false) =>
  cacheSuffix(query, { isXUi, language: 'zh' }, section);

test('what finds other resources has a copy of its own', () => {
  const catalog = { items: [{ ids: ['A'] }] };
  const searches = [
    suffix({}),
    suffix({ tag_ids: ['A'] }),
    suffix({ tag_ids: null, tag_ids_is_set: true }),
    suffix({ sort_type: 1 }),
    suffix({ time_status: 0 }),
    suffix({ is_free: true }),
    suffix({}, true),
    suffix({ tag_ids_x: ['A'] }, true),
    suffix({ catalog }, true),
    suffix({ catalog, sort_type: 1 }, true),
  ];
  expect(new Set(searches).size).toBe(searches.length);
});

test('what the section searches by itself belongs to the copy with which the page opens', () => {
  const wanted = { tag_ids: ['A'] };
  const isXUi = false;
  expect(suffix(settledQuery(section, wanted))).toBe(cacheSuffix(wanted, { isXUi, language: 'zh' }));
});
