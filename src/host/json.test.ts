import { asNumber, asText, listOf, recordOf } from './json';

test('records from outside keep what can be read, and are none without what they need', () => {
  const readAll = listOf(recordOf({ id: asNumber, title: asText, tags: listOf(asText) }, 'id'));
  const odd = [
    { id: '7', title: 8, tags: ['a', null], more: 1 },
    { title: 'no id' },
    { id: null },
    null,
    'text',
  ];
  expect(readAll(odd)).toEqual([{ id: 7, title: '8', tags: ['a'] }]);
  expect(readAll({ id: 7 })).toBeUndefined();
});
