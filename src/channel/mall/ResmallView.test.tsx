import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { ResmallView } from './ResmallView';

const goPage = jest.fn<void, [{ page: string }]>();

beforeEach(() => {
  goPage.mockClear();
  fakeHost({ QzInstances: { tov_kitestack: { goPage } } });
});

const ODD = '习题&试卷 #1 = 100%';

/** A group with two resources, however many the market has. */
const group = (code: string, total?: number, name = `类${code}`) => ({
  total,
  resource_type: { code, name, res_type: 'x' },
  items: ['甲', '乙'].map((title) => ({ resource: { title: code + title, identifier: `${code}&${title}` } })),
});
const market = (market_bind_id: number) => ({ data: { market_bind_id } });
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);

test.each([
  [
    [group('a', 5), group('b', 1), group('c', 0)],
    ['类a', '类b', '类c'],
    ['a甲', 'a乙', 'b甲'],
  ],
  [[group('a'), group('b'), group('c'), group('d'), group('e')], ['类a', '类b', '类c', '类d', '更多'], []],
  [
    [
      { total: 3, items: [{}, {}] },
      { total: 3, resource_type: { code: 'a', name: '类a' } },
    ],
    ['类a'],
    [],
  ],
])('types have buttons, as far as there is room, and show up to two resources (%#)', (tops, types, cards) => {
  render(<ResmallView ResmallData={tops} />);
  expect(texts(/类|更多/).slice(0, types.length)).toEqual(types);
  expect(texts(/甲|乙/)).toEqual(cards);
});

test('each way into the market opens its page once, with all values as they are', () => {
  jest.useFakeTimers({ now: Date.now() + 1000 });
  const tops = [group('$RA', 2, '图片'), group('b', 2, ODD), group('c', 0), group('d', 0)];
  const { rerender } = render(<ResmallView Resmallsetting={market(8)} ResmallData={tops} />);
  rerender(<ResmallView Resmallsetting={market(9)} ResmallData={tops} />);

  const opened = (text: string, index: number) => {
    const found = screen.getAllByText(text)[index];
    goPage.mockClear();
    jest.advanceTimersByTime(1000);
    for (let taps = 0; found && taps < 2; taps += 1) fireEvent.press(found);
    expect(goPage).toHaveBeenCalledTimes(1);
    return goPage.mock.lastCall?.[0].page ?? '';
  };
  const valuesOf = (address: string) =>
    (address.split('?')[1] ?? '').split('&').map((pair) => decodeURIComponent(pair.replace(/^\w+=/, '')));

  expect(opened('图片', 0)).toBe(
    'react://com.qz.tov.component.etuv-new-resmall/res_list?market_id=9&header_title=%E5%9B%BE%E7%89%87&type_id=$RA',
  );
  expect(valuesOf(opened(ODD, 0))).toEqual(['9', ODD, 'b']);
  expect(valuesOf(opened('更多', 2))).toEqual(['9', ODD, 'b']);
  const types = JSON.stringify(tops.map(({ resource_type }) => resource_type));
  expect(valuesOf(opened('更多', 0))).toEqual(['event_res_category_selected', 'true', '9', types]);
  expect(valuesOf(opened('b甲', 0))).toEqual(['b&甲', '9']);
});
