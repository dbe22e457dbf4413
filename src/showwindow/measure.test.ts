import { lookOf, type LookName } from './looks';
import {
  DISPLAY_TYPE_MULTI,
  DISPLAY_TYPE_ROW,
  DISPLAY_TYPE_SINGLE,
  measure,
  type Arrangement,
} from './measure';

const phone = (width: number) => ({ width, height: 800 });
const TABLET = { width: 768, height: 1024 };

const [ROW, MULTI, SINGLE] = [DISPLAY_TYPE_ROW, DISPLAY_TYPE_MULTI, DISPLAY_TYPE_SINGLE];
const strip: Arrangement = { displayNum: 8 };
const grid = (columnNum: number): Arrangement => ({ displayType: 'vertical', rowNum: 2, columnNum });

test.each<[LookName, Arrangement, typeof TABLET, number, number, number]>([
  ['classic', strip, phone(375), ROW, 138, 8],
  ['classic', grid(2), phone(375), MULTI, 172.5, 4],
  ['classic', grid(1), phone(375), SINGLE, 355, 2],
  ['classic', strip, TABLET, ROW, 253, 8],
  ['classic', { ...strip, swith: 800 }, TABLET, ROW, 197, 8],
  ['v', strip, phone(384), ROW, 144, 8],
  ['v', grid(2), phone(384), MULTI, 174, 4],
  ['v', strip, TABLET, ROW, 400, 8],
  ['x', strip, phone(390), ROW, 144, 8],
  ['x', grid(2), phone(390), MULTI, 177, 4],
  ['x', { ...strip, swith: 800 }, TABLET, ROW, 295.2, 8],
  ['classic', {}, phone(375), ROW, 138, 0],
])('%s %j in %j', (name, arrangement, window, displayType, itemWidth, most) => {
  const look = lookOf(name, window === TABLET);
  const measures = measure(look, arrangement, window);
  expect(measures).toMatchObject({ displayType, most });
  expect(measures.itemWidth).toBeCloseTo(itemWidth);
});
