import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import hour from '../res/hour.png';
import res from '../res/res.png';
import user from '../res/user.png';
import xhour from '../res/xhour.png';
import xuser from '../res/xuser.png';
import { SMALL_SCREEN } from '../smallScreen';
import type { MoneyLook } from './Money';

/* How the rows of a list differ from one look of a channel to the next. */

export type Look = 'base' | 'toc' | 'v' | 'x';

interface LookTable extends MoneyLook {
  /** Of buttons and of what is in progress. */
  accent: string;
  pill: string;
  /** By the names that records use. */
  icons: Readonly<Record<string, number>>;
  row: ViewStyle;
  cover: ImageStyle;
  appIcon: ImageStyle;
  title: TextStyle;
  courseTitle: TextStyle;
  description: TextStyle;
  /** Counters, times and states. */
  detail: TextStyle;
  courseDetail: TextStyle;
  appTitle: TextStyle;
  appDetail: TextStyle;
}

const smallSize = SMALL_SCREEN ? 10 : 12;

const base: LookTable = {
  accent: StaticColor.COLOR14,
  pill: '#3298fd',
  price: StaticColor.COLOR14,
  free: '#5eb51a',
  icons: { icon_user: user, icon_res: res, icon_hour: hour },
  ...StyleSheet.create({
    row: { padding: 10, columnGap: 10 },
    cover: { width: 120, height: 84, borderRadius: 5 },
    appIcon: { width: 60, height: 60, borderRadius: 5 },
    title: { fontSize: 15, lineHeight: 21, minHeight: 33, marginTop: -3 },
    courseTitle: { fontSize: 15, lineHeight: 21, minHeight: 33, marginTop: -3 },
    description: { fontSize: 12, minHeight: 20, marginTop: 4, color: StaticColor.COLOR4 },
    detail: { fontSize: 12, color: StaticColor.COLOR2 },
    courseDetail: { fontSize: smallSize, color: StaticColor.COLOR2 },
    appTitle: { fontSize: 14 },
    appDetail: { fontSize: 10, color: StaticColor.COLOR4 },
    money: { fontSize: smallSize },
  }),
};

const v: LookTable = {
  ...base,
  price: StaticColor.COLOR1,
  free: StaticColor.COLOR20,
  ...StyleSheet.create({
    row: { padding: 12, columnGap: 12 },
    cover: { width: 125, height: 88, borderRadius: 2 },
    appIcon: { width: 60, height: 60, borderRadius: 2 },
    title: { fontSize: 14, lineHeight: 21, minHeight: 33, marginTop: 1 },
    courseTitle: { fontSize: 14, lineHeight: 18, minHeight: 33, marginTop: 2 },
    money: { fontSize: 16, fontWeight: '300' },
  }),
};

const x: LookTable = {
  accent: '#1E62EC',
  pill: '#1E62EC',
  price: '#1E62EC',
  free: StaticColor.COLOR20,
  icons: { icon_user: xuser, icon_res: res, icon_hour: xhour },
  ...StyleSheet.create({
    row: { paddingTop: 14, paddingEnd: 10, paddingBottom: 2, paddingStart: 12, columnGap: 12 },
    cover: { width: 120, height: 84, borderRadius: 8, marginBottom: 1 },
    appIcon: { width: 60, height: 60, borderRadius: 8 },
    title: { fontSize: 15, lineHeight: 21, minHeight: 33, marginTop: -3 },
    courseTitle: { fontSize: 15, lineHeight: 19, minHeight: 33, marginTop: -2 },
    description: { fontSize: 11, minHeight: 20, marginTop: 4, color: StaticColor.COLOR2 },
    detail: { fontSize: 11, color: StaticColor.COLOR4 },
    courseDetail: { fontSize: 11, color: StaticColor.COLOR4 },
    appTitle: { fontSize: 15 },
    appDetail: { fontSize: 11, color: StaticColor.COLOR4 },
    money: { fontSize: 11 },
    amount: { fontSize: 10 },
  }),
};

export const LOOKS: Readonly<Record<Look, LookTable>> = { base, toc: base, v, x };

export const PAD_MONEY: MoneyLook = {
  price: StaticColor.COLOR1,
  free: '#5eb51a',
  ...StyleSheet.create({ money: { fontSize: 14, maxWidth: 200 } }),
};
