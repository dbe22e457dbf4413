import type { SectionDisplay, SectionMobileDisplay } from '../records';
import { previewSize, recommendSizes } from './sectionRule';

test.each<[SectionMobileDisplay | undefined, pagesize: number, total: number]>([
  [{ display_type: 1, display_num: 4, show_num: 2 }, 8, 8],
  [{ display_type: 2, row_num: 2, column_num: 3, show_num: 2 }, 6, 12],
  [{ display_type: 2, row_num: 2, column_num: 3, show_num: 2, card_type: 2 }, 3, 12],
  [{ display_num: 4 }, 4, 4],
  [{ display_type: 2, row_num: 2 }, 5, 5],
  [undefined, 5, 5],
])(
  'a block with %j asks for %d recommendations and shows up to %d',
  (mobile, pagesize, total_display_num) => {
    const section = { type: 2, setting: { display: { mobile } } };
    expect(recommendSizes(section)).toEqual({ pagesize, total_display_num });
  },
);

test.each<[SectionDisplay | undefined, number]>([
  [{ show_type: 1, mobile: { display_type: 1, display_num: 7 } }, 7],
  [{ show_type: 1, mobile: { display_type: 2, row_num: 2, column_num: 2, display_num: 7 } }, 4],
  [{ show_type: 2, mobile: { display_type: 2, row_num: 2, column_num: 2, display_num: 7 } }, 7],
  [{ show_type: 2, mobile: { display_num: 0 } }, 5],
  [undefined, 5],
])('a preview with %j asks for %d', (display, size) => {
  expect(previewSize(display)).toBe(size);
});
