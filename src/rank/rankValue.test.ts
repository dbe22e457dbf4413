import { examTime } from './rankValue';

test.each([
  [3725, '1时2分5秒'],
  [7260, '2时1分'],
  [3600, '1时'],
  [61.9, '1分1秒'],
  [0.5, ''],
  [undefined, ''],
])('an exam of %p seconds took %j', (seconds, text) => expect(examTime(seconds)).toBe(text));
