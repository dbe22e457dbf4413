import { asNumber, asText, listOf, readRecord, recordOf } from './json';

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

test.each([
  ['{"__proto__":{"id":7}}', undefined],
  ['{"id":7,"__proto__":{"title":"a"},"constructor":"b"}', { id: 7 }],
  ['{"id":"7","title":{"toString":"a"}}', { id: 7 }],
  ['{"id":7,"title":["a"]}', { id: 7 }],
  ['{"id":1e999}', undefined],
  ['{"id":" "}', undefined],
  ['{"id":[7]}', undefined],
  ['[{"id":7}]', undefined],
  ['"id"', undefined],
  ['{"id":7', undefined],
  ['', undefined],
])('%s gives what was asked for, or nothing', (text, record) => {
  expect(recordOf({ id: asNumber, title: asText }, 'id')(readRecord(text))).toStrictEqual(record);
});
