import { convertToDeltaTimeString, secondsSince } from './times';

const NOW = '2019-05-06T10:20:30';

beforeEach(() => jest.useFakeTimers({ now: new Date(2019, 4, 6, 10, 20, 30) }));

test.each([
  ['2019-05-06T10:19:31.000+0800', '刚刚'],
  ['2019-05-06T10:19:30.999+0800', '1分钟前'],
  ['2019-05-06T09:20:31', '59分钟前'],
  ['2019-05-06T09:20:30+0000', '1小时前'],
  ['2019-05-05T10:20:31Z', '23小时前'],
  ['2019-05-05T10:20:30', '1天前'],
  ['2019-04-06T10:20:30', '7天前'],
  ['2019-05-07T10:20:30', '刚刚'],
  ['someday', ''],
  ['', ''],
  [undefined, ''],
])('%s is %j', (time, age) => expect(convertToDeltaTimeString(time)).toBe(age));

test('ages count by the clock of the server', () => {
  const ahead = -secondsSince('2019-05-06T12:20:30.500+0800');
  expect(ahead).toBe(7200);
  expect(convertToDeltaTimeString(NOW, ahead)).toBe('2小时前');
});
