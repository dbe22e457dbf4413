/* What a resource market has of each type. */

const picture = (name: string) => `/simulator/samples/${name}@2x.png`;

/** With more than the app reads: the market's own pages get it back. */
const type = (code: string, name: string) => ({ code, name, res_type: code.slice(0, 3), sort: 1 });

const COURSEWARE = type('$F070004', '课件');
const PICTURE = type('$RA0101', '图片');
const AUDIO = type('$RA0102', '音频');
const VIDEO = type('$RA0103', '视频');
const EXERCISE = type('$RE0200', '习题&试卷 #1 (100%)');
/**
 * The only code without a leading $, and res_type is cut from the code blindly: 'book' yields
 * 'boo', while '$RA0101' yields '$RA'.
 */
const BOOK = type('book', '教材');

/**
 * The mall section in sections.ts offers this same array as its resource_types, so a type added
 * here turns up there too.
 */
export const MALL_TYPES = [COURSEWARE, PICTURE, AUDIO, VIDEO, EXERCISE, BOOK];

/**
 * An undefined cover stays undefined and gets no picture address. Commodity and counts may also be
 * undefined, so a reader has to cope with each gap.
 */
const item = (
  identifier: string,
  title: string,
  cover: string | undefined,
  commodity: object | undefined,
  counts?: object,
) => ({ resource: { identifier, title, cover: cover && picture(cover) }, commodity, counts });

const FREE = { amount: 0, display_amount: '' };

/**
 * Each total is written by hand and not counted from items: courseware says 5 beside two items,
 * video says 0 beside none.
 */
export const MALL_TOPS = [
  {
    resource_type: COURSEWARE,
    total: 5,
    items: [
      item(
        'courseware-1',
        '植物的一生：从种子到果实的完整观察记录',
        'lab',
        { amount: 1299, display_amount: '¥1,299.00' },
        { praise_count: 123_456, download_count: 99_999 },
      ),
      item('courseware&2', '&lt;声母&gt; &amp; &lt;韵母&gt;', 'write', FREE, {
        praise_count: 0,
        download_count: 36,
      }),
    ],
  },
  {
    resource_type: PICTURE,
    total: 1,
    items: [
      item('picture-1', '世界地图', 'world', FREE, { praise_count: 8, download_count: 100_000 }),
      item('picture-2', '不再提供', 'world', FREE),
    ],
  },
  {
    resource_type: AUDIO,
    total: 5,
    items: [
      item('audio-1', '听力练习', undefined, { amount: 6 }, { praise_count: 12, download_count: 340 }),
      item('audio-2', '课文朗读', 'talk', undefined),
    ],
  },
  { resource_type: VIDEO, total: 0, items: [] },
  { resource_type: EXERCISE, total: 12, items: [item('exercise-1', '期末复习', undefined, FREE)] },
  { resource_type: BOOK, total: 2, items: [item('book-1', '三年级上册', 'write', FREE)] },
];
