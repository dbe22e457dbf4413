import { lunarInfo } from './lunarInfo';
import { sTermInfo } from './sTermInfo';

/* Gregorian dates and those of the Chinese lunisolar calendar, from 31 January 1900 to 31 December 2100. */

/** What stands in place of a result that does not exist. */
const NONE = -1;

const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;
const DAY = 86_400_000;
/** Days are counted from 1970 at UTC midnights, which no summer time moves. */
const FIRST_DAY = Date.UTC(FIRST_YEAR, 0, 31) / DAY;
const LAST_DAY = Date.UTC(LAST_YEAR, 11, 31) / DAY;
/** The first day of 1970 in the cycle of sixty. */
const CYCLE_OF_1970 = 25_577;

const solarMonth = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];
const Gan = [...'甲乙丙丁戊己庚辛壬癸'];
const Zhi = [...'子丑寅卯辰巳午未申酉戌亥'];
const Animals = [...'鼠牛虎兔龙蛇马羊猴鸡狗猪'];
const solarTerm = [
  ...'小寒 大寒 立春 雨水 惊蛰 春分 清明 谷雨 立夏 小满 芒种 夏至'.split(' '),
  ...'小暑 大暑 立秋 处暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至'.split(' '),
];
const nStr1 = [...'日一二三四五六七八九十'];
const nStr2 = [...'初十廿卅'];
const nStr3 = [...'正二三四五六七八九十冬腊'];

const SIGNS = '魔羯 水瓶 双鱼 白羊 金牛 双子 巨蟹 狮子 处女 天秤 天蝎 射手 魔羯'.split(' ');
/** The day of each month on which the next sign begins. */
const SIGN_STARTS = [20, 19, 21, 21, 21, 22, 23, 23, 23, 23, 22, 22];

export interface LunarDate {
  lYear: number;
  /** A leap month bears the number of the month that it follows. */
  lMonth: number;
  lDay: number;
  Animal: string;
  /** Month and day by name; both begin with a capital i. */
  IMonthCn: string;
  IDayCn: string;
  cYear: number;
  cMonth: number;
  cDay: number;
  gzYear: string;
  gzMonth: string;
  gzDay: string;
  isToday: boolean;
  isLeap: boolean;
  /** Monday is 1, Sunday 7. */
  nWeek: number;
  ncWeek: string;
  isTerm: boolean;
  Term: string | null;
  astro: string;
}

const rowOf = (year: number) => lunarInfo[year - FIRST_YEAR] ?? 0;

const leapMonth = (year: number) => rowOf(year) & 0xf;

function leapDays(year: number): number {
  if (!leapMonth(year)) return 0;
  return rowOf(year) & 0x10000 ? 30 : 29;
}

function monthDays(year: number, month: number): number {
  if (month < 1 || month > 12) return NONE;
  return rowOf(year) & (0x10000 >> month) ? 30 : 29;
}

function lYearDays(year: number): number {
  let days = leapDays(year);
  for (let month = 1; month <= 12; month++) days += monthDays(year, month);
  return days;
}

/** The months of a lunar year as they follow each other, each with the days that lie before it. */
function monthsOf(year: number) {
  const months = [];
  let before = 0;
  for (let month = 1; month <= 12; month++) {
    for (const isLeap of month === leapMonth(year) ? [false, true] : [false]) {
      const days = isLeap ? leapDays(year) : monthDays(year, month);
      months.push({ month, isLeap, before, days });
      before += days;
    }
  }
  return months;
}

function solarDays(year: number, month: number): number {
  const isLeapYear = (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;
  return month === 2 && isLeapYear ? 29 : (solarMonth[month - 1] ?? NONE);
}

const toGanZhi = (cycle: number) => `${Gan[cycle % 10]}${Zhi[cycle % 12]}`;
const toGanZhiYear = (year: number) => toGanZhi(year - 4);
const getAnimal = (year: number) => Animals[(year - 4) % 12] ?? '';

function toAstro(month: number, day: number): string {
  const starts = SIGN_STARTS[month - 1] ?? 0;
  return `${SIGNS[day < starts ? month - 1 : month]}座`;
}

/** The day of the month on which one of the year's 24 solar terms falls. */
function getTerm(year: number, term: number): number {
  const row = sTermInfo[year - FIRST_YEAR];
  if (!row || term < 1 || term > 24) return NONE;
  const group = Math.floor((term - 1) / 4) * 5;
  const days = /^(.)(..)(.)(..)$/.exec(String(parseInt(row.slice(group, group + 5), 16)));
  return Number(days?.[1 + ((term - 1) % 4)]);
}

function toChinaMonth(month: number): string | typeof NONE {
  const name = nStr3[month - 1];
  return name ? `${name}月` : NONE;
}

function toChinaDay(day: number): string {
  if (day === 10) return '初十';
  if (day === 20) return '二十';
  if (day === 30) return '三十';
  return `${nStr2[Math.floor(day / 10)]}${nStr1[day % 10]}`;
}

function localToday(): number {
  const now = new Date();
  return Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / DAY;
}

function recordOf(day: number): LunarDate | typeof NONE {
  if (!(day >= FIRST_DAY && day <= LAST_DAY)) return NONE;

  let lYear = FIRST_YEAR;
  let dayOfYear = day - FIRST_DAY;
  for (let length = lYearDays(lYear); dayOfYear >= length; length = lYearDays(lYear)) {
    dayOfYear -= length;
    lYear++;
  }
  const lunar = monthsOf(lYear).find(({ before, days }) => dayOfYear < before + days);
  if (!lunar) return NONE;
  const lDay = dayOfYear - lunar.before + 1;

  const date = new Date(day * DAY);
  const [cYear, cMonth, cDay] = [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate()];
  const weekDay = date.getUTCDay();
  const firstTerm = 2 * cMonth - 1;
  const term = [firstTerm, firstTerm + 1].find((number) => getTerm(cYear, number) === cDay);
  const monthOfCycle = 12 * (cYear - FIRST_YEAR) + cMonth + (cDay < getTerm(cYear, firstTerm) ? 11 : 12);

  return {
    lYear,
    lMonth: lunar.month,
    lDay,
    Animal: getAnimal(lYear),
    IMonthCn: `${lunar.isLeap ? '闰' : ''}${toChinaMonth(lunar.month)}`,
    IDayCn: toChinaDay(lDay),
    cYear,
    cMonth,
    cDay,
    gzYear: toGanZhiYear(lYear),
    gzMonth: toGanZhi(monthOfCycle),
    gzDay: toGanZhi(day + CYCLE_OF_1970),
    isToday: day === localToday(),
    isLeap: lunar.isLeap,
    nWeek: weekDay || 7,
    ncWeek: `星期${nStr1[weekDay]}`,
    isTerm: term !== undefined,
    Term: (term && solarTerm[term - 1]) || null,
    astro: toAstro(cMonth, cDay),
  };
}

const isCovered = (year: number) => year >= FIRST_YEAR && year <= LAST_YEAR;

/** Without a year: today. Months and days beyond their range roll over into the neighbouring ones. */
function solar2lunar(year?: number, month = 1, day = 1): LunarDate | typeof NONE {
  if (year === undefined) return recordOf(localToday());
  return isCovered(year) ? recordOf(Date.UTC(year, month - 1, day) / DAY) : NONE;
}

function lunar2solar(year: number, month: number, day: number, isLeap = false): LunarDate | typeof NONE {
  if (!isCovered(year)) return NONE;
  const lunar = monthsOf(year).find((one) => one.month === month && one.isLeap === isLeap);
  if (!lunar || day > lunar.days) return NONE;
  let date = FIRST_DAY + lunar.before + day - 1;
  for (let past = FIRST_YEAR; past < year; past++) date += lYearDays(past);
  return recordOf(date);
}

export const SolarLunar = {
  lunarInfo,
  sTermInfo,
  solarMonth,
  Gan,
  Zhi,
  Animals,
  solarTerm,
  nStr1,
  nStr2,
  nStr3,
  lYearDays,
  leapMonth,
  leapDays,
  monthDays,
  solarDays,
  toGanZhiYear,
  toGanZhi,
  getAnimal,
  toAstro,
  getTerm,
  toChinaMonth,
  toChinaDay,
  solar2lunar,
  lunar2solar,
};
