import { SolarLunar } from './SolarLunar';

/** Names by month and day, two digits each: "0101" is the first day of the year. */
export type FestivalTable = Readonly<Record<string, string>>;

const SOLAR: FestivalTable = {
  '0101': '元旦',
  '0214': '情人节',
  '0308': '妇女节',
  '0312': '植树节',
  '0315': '消费者权益日',
  '0401': '愚人节',
  '0501': '劳动节',
  '0504': '青年节',
  '0512': '护士节',
  '0601': '儿童节',
  '0701': '建党节',
  '0801': '建军节',
  '0910': '教师节',
  '0928': '孔子诞辰',
  '1001': '国庆节',
  '1006': '老人节',
  '1024': '联合国日',
  '1224': '平安夜',
  '1225': '圣诞节',
};

const LUNAR: FestivalTable = {
  '0101': '春节',
  '0115': '元宵节',
  '0505': '端午节',
  '0707': '七夕节',
  '0715': '中元节',
  '0815': '中秋节',
  '0909': '重阳节',
  '1208': '腊八节',
  '1224': '小年',
  '1230': '除夕',
};

/** Names the festival of a day: the owner's own first, then the Gregorian one, then the lunar one. */
export class Festival {
  /** A table left out is the built-in one; null stands for no festivals of that kind. */
  constructor(
    readonly solarFestival: FestivalTable | null = SOLAR,
    readonly lunarFestival: FestivalTable | null = LUNAR,
    readonly customFestival?: FestivalTable | null,
  ) {}

  get(date: Date, withLunar: boolean): string | null {
    return this.getSolar(date) || (withLunar ? this.getLunar(date) : null);
  }

  /** The owner's table goes by the Gregorian day, whatever is asked for. */
  getCustom(date: Date): string | null {
    return this.customFestival?.[this.solarKey(date)] || null;
  }

  getSolar(date: Date): string | null {
    return this.getCustom(date) || this.solarFestival?.[this.solarKey(date)] || null;
  }

  getLunar(date: Date): string | null {
    const custom = this.getCustom(date);
    if (custom) return custom;
    const lunar = SolarLunar.solar2lunar(date.getFullYear(), date.getMonth() + 1, date.getDate());
    return (lunar !== -1 && this.lunarFestival?.[this.getKey(lunar.lMonth, lunar.lDay)]) || null;
  }

  getKey(month: number, day: number): string {
    return this.getNumStr(month) + this.getNumStr(day);
  }

  getNumStr(number: number): string {
    return String(number).padStart(2, '0');
  }

  private solarKey(date: Date): string {
    return this.getKey(date.getMonth() + 1, date.getDate());
  }
}
