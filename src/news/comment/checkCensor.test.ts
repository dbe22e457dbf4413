import { Alert, NativeModules } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { checkCensor } from './checkCensor';

const verdict = (words: string, needTipWhenCheckSensitive = true) =>
  JSON.stringify({
    censorWordAndIndexList: [...words].map((censorWord) => ({ censorWord })),
    needTipWhenCheckSensitive,
  });

test.each([
  ['abac', '评论里有不能发布的词语(a,b,c)'],
  ['abcdef', '评论里有不能发布的词语(a,b,c,d,e...)'],
  ['', undefined],
])('the words %j are told as %s', async (words, message) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  NativeModules.SensitiveWordFilterModule = { checkSensitiveWord: () => Promise.resolve(verdict(words)) };
  expect(await checkCensor('text')).toBe(!message);
  expect(alert.mock.lastCall?.[1]).toBe(message);
});

test('the host may want the words kept secret; where it cannot say, a text passes', async () => {
  const { QzInstances } = fakeHost();
  NativeModules.SensitiveWordFilterModule = {
    checkSensitiveWord: () => Promise.resolve(verdict('a', false)),
  };
  expect(await checkCensor('text')).toBe(false);
  expect(QzInstances.tov_sys?.toast).toHaveBeenCalledTimes(1);
  for (const broken of [undefined, { checkSensitiveWord: () => Promise.reject(new Error('busy')) }]) {
    NativeModules.SensitiveWordFilterModule = broken;
    expect(await checkCensor('text')).toBe(true);
  }
});
