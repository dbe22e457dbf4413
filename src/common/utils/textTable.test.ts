import { fakeHost } from '#/host/testing/fakeHost';
import { format, textTable } from './textTable';

test("the host's words replace single texts, in groups too, and leave the others", () => {
  fakeHost({ Lang: { mine: { title: 'News', close: null, comment: { all: '', more: null } } } });
  const builtIn = { title: '新闻', close: '关闭', comment: { all: '全部', more: '更多' } };
  expect(textTable('mine', builtIn)).toEqual({
    title: 'News',
    close: '关闭',
    comment: { all: '', more: '更多' },
  });
  fakeHost({ Lang: { other: { comment: null } } });
  expect(textTable('other', builtIn)).toEqual(builtIn);
  expect(builtIn.title).toBe('新闻');
});

test.each<[string, unknown[], string]>([
  ['{0}/{1}/{0} {2}', ['$&', 0], '$&/0/$& {2}'],
  ['{0}{1}', ['{1}', 'x'], 'xx'],
  ['{0}, {1}', ['a', undefined], 'a, '],
  ['{who} {0}', [{ who: 'a' }, 'b'], 'a {0}'],
  ['{0}{1}', [['a', 'b']], 'ab'],
  ['{0}', [null], '{0}'],
  ['{0}', [], '{0}'],
])('%j with %j becomes %j', (text, values, filled) => expect(format(text, ...values)).toBe(filled));
