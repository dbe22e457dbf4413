import type { CardTempItem } from '#/learningcard/records';
import type { Section, SectionDisplay, SectionSetting } from '../records';
import { LoadState } from '../store/LoadState';
import { listedResources, rowsOf, type Contents } from './rowsOf';

const item = { unit_id: 'a' };
const chosen = (isNewRecommend: boolean) => ({
  recommendData: {
    items: [item],
    pageNo: 0,
    taken: 1,
    isLast: true,
    recommendRuleId: 'r',
    pagesize: 3,
    isNewRecommend,
  },
});
const byRule = (mobile = {}): SectionSetting => ({ data: { data_type: 3 }, display: { mobile } });
const cards = (count: number): CardTempItem[] =>
  Array.from({ length: count }, (_, unitId) => ({ unitId: `${unitId}` }));
const list = (count: number, columns = 1) => ({
  state: LoadState.LOAD_SUCCESS,
  cards: cards(count),
  columns,
  isFull: false,
});

/** The rows by their types, resources as how many stand in them. */
const draw = (sections: readonly Section[], contents: Contents = {}) =>
  rowsOf(sections, contents)
    .map((row) =>
      'cards' in row ? row.cards.length : 'state' in row ? `${row.type} ${row.state}` : row.type,
    )
    .join();

test.each<[string, Omit<Section, 'type'>, number[]]>([
  ['banner', { section_data_list: [{}] }, [1, 11]],
  ['ic_navi', { section_data_list: [{}] }, [3, 13]],
  ['window', { window_data_list: [item], ...chosen(false) }, [2, 6, 12]],
  ['grid_recommend_course', { setting: byRule(), ...chosen(false) }, [2, 6, 12]],
  ['grid_new_recommend', { setting: byRule({ card_type: 2 }), ...chosen(true) }, [2, 6, 12]],
  ['preview_list', { previewData: { items: [{}] } }, [8]],
  ['preview_card', { previewData: { items: [{}] }, setting: { display: { show_type: 1 } } }, [8]],
  ['channel_resmall', { resmallData: [{}] }, [15]],
  ['channel_message', {}, [7]],
])('a section is drawn as %s, unless it has nothing to show', (row, data, types) => {
  const messages = [{ message_type: 1 }];
  for (const type of types) {
    expect(draw([{ type, ...data }], { messages })).toBe(row);
    expect(draw([{ type, setting: data.setting }])).toBe('');
  }
  expect(draw([{ type: 14, ...data }], { messages })).toBe('');
});

test('resources stand under their filters, or what becomes of them does', () => {
  const sections = [
    { id: 1, type: 1, section_data_list: [{}] },
    { id: 2, type: 4 },
  ];
  expect(draw(sections, { list: list(3) })).toBe('banner,filter,1,1,1');
  expect(draw(sections, { list: list(3, 2), resourceMode: true })).toBe('filter,2,1');
  expect(draw(sections, { list: list(0) })).toBe('banner,filter,resource_empty');
  expect(draw(sections, { list: { ...list(3), state: LoadState.LOAD_FAIL } })).toBe('banner,filter,empty 3');
  expect(draw(sections)).toBe('banner');
  const twice = [...sections, { id: '1', type: 8, previewData: { items: [{}] } }];
  expect(new Set(rowsOf(twice, {}).map(({ key }) => key)).size).toBe(1);
});

test.each<[isXUi: boolean, display: SectionDisplay, shown: number, columns: number]>([
  [true, { column_num: 6, is_title_show: true, row_num: 2 }, 16, 2],
  [true, { column_num: 6, is_title_show: true }, 20, 2],
  [true, { column_num: 6, row_num: 2 }, 20, 2],
  [true, { column_num: 4, is_title_show: true, row_num: 2 }, 20, 1],
  [false, { column_num: 6, is_title_show: true, row_num: 2 }, 20, 1],
])('of 20 resources an X page (%j) with %j shows %i', (isXUi, display, shown, columns) => {
  const section = { type: 4, setting: { display } };
  const found = listedResources(section, LoadState.LOAD_SUCCESS, cards(20), isXUi);
  expect(found).toMatchObject({ columns, isFull: shown < 20 });
  expect(found.cards).toHaveLength(shown);
});
