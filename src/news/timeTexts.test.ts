import { convertISO8601toDate, convertMillsToStr, formatDate, timeFormat } from './timeTexts';

const at = (text: string) => new Date(text).getTime();

test.each([
  ['2019-03-07 23:00:30', '2019-03-07 23:00:00', '刚刚'],
  ['2019-03-07 23:00', '2019-03-07 23:10', '刚刚'],
  ['2019-03-07 23:59:59', '2019-03-07 23:00', '59分钟前'],
  ['2019-03-07 00:20', '2019-03-06 23:50', '30分钟前'],
  ['2019-03-07 23:00', '2019-03-07 08:00', '今天 08:00'],
  ['2019-03-07 00:20', '2019-03-06 08:05', '昨天 08:05'],
  ['2019-03-07 08:00', '2019-03-05 14:05', '03-05 14:05'],
  ['2019-01-01 08:00', '2018-12-31 14:05', '2018-12-31 14:05'],
])('at %s, what came out at %s is of "%s"', (now, time, text) => {
  jest.useFakeTimers({ now: at(now) });
  expect(timeFormat({ id: '1', publish_time: at(time) })).toBe(text);
});

test('a time reads whole or short', () => {
  const time = at('2019-03-07 09:05');
  expect([formatDate(time), convertMillsToStr(time)]).toEqual(['2019-03-07 09:05:00', '3-7 9:5']);
});

test.each([
  ['2019-03-07Z', 'Thu, 07 Mar 2019 00:00:00 GMT'],
  ['2019-03-07T09:05:00Z', 'Thu, 07 Mar 2019 09:05:00 GMT'],
  ['2019-03-07T05:00:00.000+0800', 'Wed, 06 Mar 2019 21:00:00 GMT'],
  ['2019-03-07T09:05:00', 'Invalid Date'],
  ['2019', 'invalid date'],
  ['', ''],
])('%s is %s', (text, date) => expect(convertISO8601toDate(text)).toBe(date));
