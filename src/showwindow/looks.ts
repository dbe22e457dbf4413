import type { TextStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { MoneyLook } from '#/learningcard/new/Money';

/* How show windows differ: by the look of their page, its newer face, and on tablets. */

export type LookName = 'classic' | 'v' | 'x';

export interface Look {
  /** What stands above the items, and whether something stands below them. */
  frame: 'phone' | 'tablet' | 'x';
  /** Between the items, and at both ends. */
  gap: number;
  /** A strip shows so many items across the window, once `aside` is taken off its width. */
  across: number;
  aside: number;
  /** Corners of the covers in a strip and in a grid. */
  corner: number;
  gridCorner: number;
  /** Between a title and what stands below it. */
  lineGap: number;
  hasBadge: boolean;
  tag?: 'small' | 'large';
  money: MoneyLook;
  hasFormerPrice: boolean;
  /** Whether the currency is smaller than its number. */
  splitsPrice?: boolean;
  count: 'icon' | 'words' | 'iconAndWords';
  /** Beside the icon of a count that nobody has told. */
  noCount: '0' | '';
  /** Between what a count is made of. */
  countGap: number;
  /** Of what introduces a lecturer, and of the units of a count. */
  detail: TextStyle;
  /** Of what introduces a lecturer, in columns. */
  gridLines: number;
}

const money = (price: string, fontSize: number): MoneyLook => ({
  price,
  free: StaticColor.COLOR20,
  money: { fontSize, fontWeight: '300' },
  amount: { fontWeight: 'normal' },
  lead: { fontSize: 10 },
  leadGap: 3,
});

const classic: Look = {
  frame: 'phone',
  gap: 10,
  across: 2.5,
  aside: 30,
  corner: 5,
  gridCorner: 5,
  lineGap: 9,
  hasBadge: true,
  money: money(StaticColor.COLOR14, 12),
  hasFormerPrice: true,
  count: 'icon',
  noCount: '0',
  countGap: 4,
  detail: { fontSize: 12, color: StaticColor.COLOR2 },
  gridLines: 2,
};

const x: Look = {
  ...classic,
  frame: 'x',
  gap: 12,
  corner: 8,
  gridCorner: 8,
  lineGap: 6,
  hasBadge: false,
  money: money('#1E62EC', 12),
  hasFormerPrice: false,
  count: 'iconAndWords',
  countGap: 7,
  detail: { fontSize: 11, color: StaticColor.COLOR4 },
};

const darkMoney = { money: money(StaticColor.COLOR1, 14) };
// What tablets and the newer face have in common.
const newer = { ...darkMoney, corner: 2, gridCorner: 2, count: 'words', countGap: 2 } as const;
const tablet = { ...newer, frame: 'tablet', hasBadge: false, tag: 'large', hasFormerPrice: false } as const;
const newUi = {
  ...newer,
  tag: 'small',
  splitsPrice: true,
  detail: { fontSize: 12, color: StaticColor.COLOR4 },
} as const;

interface LookTable {
  phone: Look;
  tablet: Partial<Look>;
  newUi: Partial<Look>;
}

const LOOKS: Readonly<Record<LookName, LookTable>> = {
  classic: {
    phone: classic,
    tablet: { ...tablet, gap: 12, across: 4, aside: 12, gridLines: 1 },
    newUi,
  },
  v: {
    phone: { ...classic, gap: 12, aside: 24, gridCorner: 2, hasFormerPrice: false, noCount: '' },
    tablet: { ...tablet, countGap: 1 },
    newUi: { ...newUi, countGap: 1 },
  },
  x: { phone: x, tablet: darkMoney, newUi: { ...darkMoney, splitsPrice: true } },
};

export function lookOf(name: LookName, isPad = false, isNewUi = false): Look {
  const { phone, tablet, newUi } = LOOKS[name];
  return { ...phone, ...(isPad ? tablet : null), ...(isNewUi ? newUi : null) };
}
