import { SolarLunar } from './SolarLunar';

const { solar2lunar, lunar2solar } = SolarLunar;

test('a day has its lunar date, names, term and sign', () => {
  expect(solar2lunar(1900, 1, 31)).toEqual({
    lYear: 1900,
    lMonth: 1,
    lDay: 1,
    Animal: '鼠',
    IMonthCn: '正月',
    IDayCn: '初一',
    cYear: 1900,
    cMonth: 1,
    cDay: 31,
    gzYear: '庚子',
    gzMonth: '丁丑',
    gzDay: '甲辰',
    isToday: false,
    isLeap: false,
    nWeek: 3,
    ncWeek: '星期三',
    isTerm: false,
    Term: null,
    astro: '水瓶座',
  });
});

test.each([
  ['the last day', [2100, 12, 31], { lYear: 2100, lMonth: 12, lDay: 1, IMonthCn: '腊月' }],
  ['the day before a term', [2020, 2, 3], { gzMonth: '丁丑', Term: null }],
  ['a term', [2020, 2, 4], { gzMonth: '戊寅', Term: '立春', isTerm: true }],
  ['a leap month', [2020, 5, 23], { lMonth: 4, lDay: 1, isLeap: true, IMonthCn: '闰四月' }],
  ['the month after it', [2020, 6, 21], { lMonth: 5, lDay: 1, isLeap: false, Term: '夏至' }],
  ['a new year before its first term', [2025, 1, 29], { gzYear: '乙巳', Animal: '蛇', gzMonth: '丁丑' }],
  [
    'a Saturday',
    [2000, 1, 1],
    { lYear: 1999, IDayCn: '廿五', gzDay: '戊午', ncWeek: '星期六', astro: '魔羯座' },
  ],
  ['a Sunday', [2017, 1, 29], { lDay: 2, nWeek: 7, ncWeek: '星期日' }],
  ['a month beyond the year', [2019, 13, 1], { cYear: 2020, cMonth: 1, cDay: 1 }],
])('%s', (_, [year, month, day], expected) => {
  expect(solar2lunar(year, month, day)).toMatchObject(expected);
});

test('every day of the two centuries comes back from its lunar date', () => {
  const strays = [];
  let days = 0;
  for (let day = Date.UTC(1900, 0, 31); day <= Date.UTC(2100, 11, 31); day += 86_400_000) {
    const date = new Date(day);
    const there = solar2lunar(date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate());
    const back = there === -1 ? -1 : lunar2solar(there.lYear, there.lMonth, there.lDay, there.isLeap);
    if (back === -1 || Date.UTC(back.cYear, back.cMonth - 1, back.cDay) !== day)
      strays.push(date.toISOString());
    days++;
  }
  expect(days).toBe(73_384);
  expect(strays).toEqual([]);
});

test.each([
  [1900, '1900-1-31'],
  [1996, '1996-2-19'],
  [2017, '2017-1-28'],
  [2020, '2020-1-25'],
  [2024, '2024-2-10'],
  [2033, '2033-1-31'],
  [2100, '2100-2-9'],
])('the lunar year %i begins on %s', (year, expected) => {
  const first = lunar2solar(year, 1, 1);
  expect(first !== -1 && `${first.cYear}-${first.cMonth}-${first.cDay}`).toBe(expected);
});

test('dates that the tables do not cover, or that do not exist, have no record', () => {
  const refused = [
    solar2lunar(1900, 1, 30),
    solar2lunar(1899, 14, 1),
    solar2lunar(2100, 13, 1),
    solar2lunar(2101, 1, 1),
    lunar2solar(2100, 12, 2),
    lunar2solar(2020, 5, 1, true),
    lunar2solar(2020, 4, 30, true),
    lunar2solar(2021, 13, 1),
    SolarLunar.getTerm(2101, 1),
    SolarLunar.getTerm(1900, 25),
    SolarLunar.monthDays(2000, 0),
    SolarLunar.solarDays(2000, 13),
    SolarLunar.toChinaMonth(13),
  ];
  expect(refused).toEqual(refused.map(() => -1));
});

test('today is known by the clock of the device', () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 10, 0, 5) });
  expect(solar2lunar()).toMatchObject({ cYear: 2024, cMonth: 2, cDay: 10, isToday: true });
  expect(solar2lunar(2024, 2, 9)).toMatchObject({ isToday: false });
  jest.useRealTimers();
});
