import { withPage, type NextPage } from './withPage';

interface Row {
  id?: number;
}

const keyOf = ({ id }: Row) => id;
const rows = (...ids: (number | undefined)[]): Row[] => ids.map((id) => ({ id }));
const list = (...pages: Omit<NextPage<Row>, 'keyOf'>[]) =>
  pages.reduce<ReturnType<typeof withPage<Row>> | undefined>(
    (before, page) => withPage(before, { ...page, keyOf }),
    undefined,
  );

test.each([
  [
    'an entry that comes again with the next page',
    list({ items: rows(1, 2) }, { items: rows(2, 3) }),
    rows(1, 2, 3),
    4,
  ],
  [
    'entries without a key',
    list({ items: rows(undefined) }, { items: rows(undefined) }),
    rows(undefined, undefined),
    2,
  ],
  ['entries with an empty key', list({ items: rows(0, 0) }), rows(0, 0), 2],
  ['records that cannot be shown', list({ items: rows(1), records: 3 }, { items: rows(4) }), rows(1, 4), 4],
])('%s: each shows once, and the next page begins behind all records', (_, pages, items, taken) => {
  expect(pages).toMatchObject({ items, taken });
});

test.each([
  ['a full page', { items: rows(1, 2), size: 2 }, false],
  ['a page that is not full', { items: rows(1), size: 2 }, true],
  ['a short page of a longer list', { items: rows(1), size: 2, total: 5 }, false],
  ['all there are', { items: rows(1, 2), size: 2, total: 2 }, true],
  ['an empty page of a longer list', { items: [], total: 5 }, true],
])('%s: the list knows its end', (_, page, isLast) => {
  expect(list(page)?.isLast).toBe(isLast);
});
