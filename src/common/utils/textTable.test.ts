import { fakeHost } from '#/host/testing/fakeHost';
import { fillIn, textTable } from './textTable';

test("the host's words replace single texts, in groups too, and leave the others", () => {
  fakeHost({ Lang: { mine: { title: 'News', comment: { all: '' } } } });
  const builtIn = { title: '新闻', close: '关闭', comment: { all: '全部', more: '更多' } };
  expect(textTable('mine', builtIn)).toEqual({
    title: 'News',
    close: '关闭',
    comment: { all: '', more: '更多' },
  });
  expect(textTable('other', builtIn)).toEqual(builtIn);
  expect(builtIn.title).toBe('新闻');
});

test('values fill the places of a text, and a place without a value stays', () => {
  expect(fillIn('{0}/{1}/{0} {2}', 'a{1}', 0)).toBe('a{1}/0/a{1} {2}');
});
