import { Festival } from './Festival';

test.each([
  ['a Gregorian festival hides a lunar one', '2020-10-01', '国庆节', '国庆节'],
  ['a lunar festival', '2021-09-21', '中秋节', null],
  ['after two months whose lengths are easily mixed up', '1996-09-27', '中秋节', null],
  ['the thirtieth of the last month', '2024-02-09', '除夕', null],
  ['a year whose last month has 29 days', '2025-01-28', null, null],
  ['the same festival', '2028-05-28', '端午节', null],
  ['and again in the leap month', '2028-06-27', '端午节', null],
  ['a day before the lunar tables', '1900-01-01', '元旦', '元旦'],
  ['an ordinary day', '2021-09-22', null, null],
])('%s (%s)', (_, day, withLunar, without) => {
  const date = new Date(`${day}T12:00`);
  expect(new Festival().get(date, true)).toBe(withLunar);
  expect(new Festival().get(date, false)).toBe(without);
});

test("the owner's festivals come first, empty names count as none, and null stands for no table", () => {
  const nationalDay = new Date(2020, 9, 1);
  const own = { '1001': '店庆', '0921': '' };
  expect(new Festival(undefined, undefined, own).get(nationalDay, false)).toBe('店庆');
  expect(new Festival(undefined, undefined, own).getLunar(nationalDay)).toBe('店庆');
  expect(new Festival(undefined, undefined, own).get(new Date(2021, 8, 21), true)).toBe('中秋节');
  expect(new Festival(null).get(nationalDay, true)).toBe('中秋节');
  expect(new Festival(null, null).get(nationalDay, true)).toBeNull();
});
