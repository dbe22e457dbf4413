import { format, replaceAll } from './patterns';

test('times and matches fill patterns', () => {
  const date = new Date(2019, 2, 7, 9, 5, 0, 40);
  expect(format(date, 'yyyy-MM-dd hh:mm:ss')).toBe('2019-03-07 09:05:00');
  expect(format(date, 'yy/M/d h:m:s.S q')).toBe('19/3/7 9:5:0.40 1');
  expect(replaceAll('a1\nb2', '^(.)', '<$1>')).toBe('<a>1\n<b>2');
});
