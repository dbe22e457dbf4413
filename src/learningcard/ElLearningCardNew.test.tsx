import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Host } from '#/host/contract';
import { fakeHost } from '#/host/testing/fakeHost';
import { ElLearningCardNew, type ElLearningCardNewProps } from './ElLearningCardNew';

let host: Host;

beforeEach(() => {
  host = fakeHost();
  jest.useFakeTimers({ now: Date.now() + 10_000 });
});

/** A record whose labels read as their numbers, without those that displace others. */
const LABELS: ElLearningCardNewProps = {
  label01: '01',
  label02: '02',
  label03: '03',
  label04: '04',
  label05: '05',
  label06: '06',
  label10: '10',
  label11: '11',
  label13: '13',
  label14: '14',
  label16: '16',
  label17: '17',
};
const [RIBBON, FREE, FREE_EXAM, TIME] = [
  { label07: '07' },
  { label08: '08' },
  { label09: '09' },
  { label12: '12' },
];
const [TOC, V, X, PAD, COLUMN] = [
  { isTocUi: true },
  { isNewUi: true },
  { isXUi: true },
  { isPad: true },
  { isColumn: true },
];

test.each<[ElLearningCardNewProps['temp'], string, ElLearningCardNewProps]>([
  ['TempB', '06 01 02 03 04 17 05', {}],
  ['TempB', '07 01 02 03 04 08', { ...RIBBON, ...FREE, ...TIME }],
  ['TempB', '06 01 02 03 17 05', TOC],
  ['TempB', '10 01 02 04 13 14', { ...V, ...TOC, ...PAD, ...COLUMN }],
  ['TempB', '10 01 02 11 12 08', { ...V, ...FREE, ...TIME }],
  ['TempB', '01 02 03 04 05', { ...X, ...V, ...RIBBON, ...TIME }],
  ['TempB', '01 03', { ...X, ...COLUMN }],
  ['TempB', '10 01 04 05 16', PAD],
  ['TempB', '10 01 11 12 08 16', { ...PAD, ...TOC, ...FREE, ...TIME }],
  ['TempBx', '01 02 03 04 05', V],
  [undefined, '06 01 02 03 17 05', TOC],
  ['TempC', '01 02 05 03 04', TIME],
  ['TempC', '01 02 05 03 04', { ...TOC, ...FREE_EXAM }],
  ['TempC', '10 01 02 05 03 13 14', V],
  ['TempC', '10 01 02 05 11 12 09', { ...V, ...TIME, ...FREE_EXAM }],
  ['TempC', '01 03', { ...X, ...COLUMN }],
  ['TempC', '10 01 03 06', PAD],
  ['TempC', '10 01 11 12 04', { ...TOC, ...PAD, ...TIME }],
  ['TempCx', '01 02 05 03 04', V],
  ['TempD', '01 02 04 08', { ...V, ...FREE }],
  ['TempD', '01 04', PAD],
  ['TempDx', '01 04', COLUMN],
  ['TempE', '01 02 03', { ...TOC, ...TIME }],
  ['TempE', '10 01 11 12', { ...PAD, ...TIME }],
  ['TempEx', '01 03', COLUMN],
])('%s shows %s with %j', (temp, shown, props) => {
  render(<ElLearningCardNew {...LABELS} {...props} temp={temp} />);
  expect(JSON.stringify(screen.toJSON()).match(/(?<=")\d\d(?=")/g)).toEqual(shown.split(' '));
});

test('a tap opens the page for the device, once, through the gate where there is one', () => {
  const opened = jest.mocked(host.QzInstances.tov_kitestack!.goPage);
  const gate = jest.fn();
  const card = {
    temp: 'TempE',
    label01: '读书会',
    unitId: '7',
    mobileUrl: 'cmp://a',
    mobileUrl2: 'cmp://b',
  } as const;
  const tap = () => {
    fireEvent.press(screen.getByText('读书会'));
    jest.advanceTimersByTime(600);
  };

  const { rerender } = render(<ElLearningCardNew {...card} />);
  fireEvent.press(screen.getByText('读书会'));
  tap();
  rerender(<ElLearningCardNew {...card} mobileUrl2="" />);
  tap();
  rerender(<ElLearningCardNew {...card} isPad />);
  tap();
  expect(opened.mock.calls.map(([{ page }]) => page)).toEqual(['cmp://b', 'cmp://a', 'cmp://a']);

  rerender(<ElLearningCardNew {...card} doElLimitFun={gate} />);
  tap();
  expect(gate.mock.calls).toEqual([['cmp://b']]);
  const intent = jest.fn();
  rerender(<ElLearningCardNew {...card} intent={intent} />);
  tap();
  expect(intent).toHaveBeenCalledTimes(1);
  expect(opened).toHaveBeenCalledTimes(3);
});

test('a card is drawn again only for another record; an app asks each time whether it is there', () => {
  let drawings = 0;
  const tabColor = {
    get priceMainColor() {
      drawings += 1;
      return 'red';
    },
  };
  const card = () =>
    ({ temp: 'TempB', unitId: '7', type: 'open-course', label05: '¥8.00', tabColor }) as const;
  const { rerender } = render(<ElLearningCardNew {...card()} />);
  rerender(<ElLearningCardNew {...card()} style={{}} doElLimitFun={() => {}} />);
  expect(drawings).toBe(1);
  rerender(<ElLearningCardNew {...card()} label05="¥9.00" />);
  expect(drawings).toBe(2);
  expect(screen.getByText('¥9.00')).toBeOnTheScreen();

  rerender(<ElLearningCardNew {...card()} type="app" />);
  rerender(<ElLearningCardNew {...card()} type="app" />);
  expect(drawings).toBe(4);
});
