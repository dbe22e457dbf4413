import { sectionList, type SectionListAction } from './sectionList';

const reduce = (...actions: SectionListAction[]) =>
  actions.reduce<ReturnType<typeof sectionList>>((state, action) => sectionList(state, action), {})[0];

const category = (id: string, parent_category_id = '0') => ({
  id,
  name: id.toUpperCase(),
  parent_category_id,
});
const ask = (request: number) => ({ type: 'REQUEST_SECTION_LIST', request, index: 0 }) as const;
const receive = (request: number, payload: ReturnType<typeof category>[], subscriptionList?: string[]) =>
  ({
    type: 'RECEIVE_SECTION_LIST',
    dataType: 'TYPE_SECTIONLIST',
    request,
    index: 0,
    payload,
    subscriptionList,
  }) as const;
const idsOf = (categories: readonly { id: string }[] = []) => categories.map(({ id }) => id).join();

test('a home has its categories by what they belong to, all news once before them', () => {
  const home = reduce(
    ask(1),
    receive(1, [category('0'), category('a'), category('b'), category('c', 'a')], ['b', 'x']),
  );
  expect(home).toMatchObject({ isFetchingComplete: true, ViewState: 'NORMAL' });
  expect([idsOf(home?.sectionsMap[0]), idsOf(home?.sectionsMap.a)]).toEqual(['0,a,b', 'c']);
  expect([idsOf(home?.sectionsAllList), idsOf(home?.subscriptionList)]).toEqual(['0,a,b,c', '0,b']);
});

test('a single category stands for itself, none for an empty home, and without choices there is no own list', () => {
  expect(idsOf(reduce(ask(1), receive(1, [category('a')]))?.sectionsMap[0])).toBe('a');
  expect(reduce(ask(1), receive(1, []))).toMatchObject({
    ViewState: 'EMPTY',
    subscriptionList: [],
    sectionsMap: {},
  });
});

test('of two loads only the newest counts, and none once the home has gone', () => {
  const error = { type: 'RECEIVE_SECTION_LIST', request: 1, index: 0, error: true } as const;
  expect(reduce(ask(1), ask(2), receive(1, [category('a')]))?.isFetchingComplete).toBe(false);
  expect(reduce(ask(1), ask(2), receive(2, [category('a')]), error)?.ViewState).toBe('NORMAL');
  expect(reduce(ask(1), error)).toMatchObject({ isFetchingComplete: true, ViewState: 'ERROR' });
  expect(
    reduce(ask(1), { type: 'SECTION_LIST_UNMOUNT', index: 0 }, receive(1, [category('a')])),
  ).toBeUndefined();
});

test('each classification shows the category that was picked last', () => {
  const classifications = ['x', 'y'].map((id) => ({
    id,
    categories: [{ ...category('a'), isSelected: true }, category('b')],
  }));
  const home = reduce(
    ask(1),
    {
      type: 'RECEIVE_SECTION_LIST',
      dataType: 'TYPE_CLASSIFICATION',
      request: 1,
      index: 0,
      payload: classifications,
    },
    { type: 'TOGGLE_CLASSIFICATION_SECTION_STATE', classificationIndex: 1, sectionId: 'b', index: 0 },
  );
  const selected = home?.classifications.map(({ categories = [] }) =>
    idsOf(categories.filter((each) => each.isSelected)),
  );
  expect(selected).toEqual(['a', 'b']);
});
