import { createRef } from 'react';
import { AppState, Platform } from 'react-native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { DropDown } from '#/common/views/widget/DropDown';
import {
  PayStatusModal,
  SortStatusModal,
  TimeStatusModalV1,
  XPayStatusModal,
  XSortStatusModal,
  type PanelProps,
} from './panels';
import type { Anchor, PanelHandle, PickListener } from './useDropDown';

const ANCHOR: Anchor = { measureInWindow: (tell) => tell(0, 100, 375, 44) };

/** Gives what opens the panel. */
function place(Panel: typeof TimeStatusModalV1, props: PanelProps = {}) {
  const panel = createRef<PanelHandle>();
  render(<Panel ref={panel} {...props} />);
  return (callback?: PickListener) => act(() => panel.current?._showAndSetDistance(ANCHOR, 44, callback));
}

/** The captions, that of the chosen one with a star. */
const offered = () =>
  screen.queryAllByRole('menuitem').map((row) => {
    const caption = within(row).getByText(/./).props.children;
    return row.props.accessibilityState.selected ? `${caption}*` : caption;
  });
const choose = (name: string) => fireEvent.press(screen.getByText(name));
const top = () => screen.UNSAFE_getByType(DropDown).props.top;

test.each([
  [TimeStatusModalV1, {}, ['全部*', '未开始', '进行中', '已结束']],
  [SortStatusModal, {}, ['最新', '最热', '综合*']],
  [SortStatusModal, { isNewUi: true }, ['综合*', '最新', '最热']],
  [XSortStatusModal, { selectTimeStatus: '2' }, ['最新', '最热*', '综合']],
  [PayStatusModal, { selectTimeStatus: 1 }, ['全部', '付费*', '免费']],
  [XPayStatusModal, { selectTimeStatus: 5 }, ['全部', '付费', '免费']],
])('each panel offers its values in order, the chosen one marked (%#)', (Panel, props, captions) => {
  place(Panel, props)();
  expect(offered()).toEqual(captions);
});

test.each([
  [undefined, 144],
  ['', 144],
  ['20', 164],
  ['12px', 156],
  ['auto', 144],
])('with the top distance %j a panel begins at %i', (topDistance, expected) => {
  place(TimeStatusModalV1, { topDistance })();
  expect(top()).toBe(expected);
});

test('a pick closes the panel and is told, also where it was chosen already; a waiting listener hears one', () => {
  const onTimeStatusChanged = jest.fn();
  const listener = jest.fn();
  const open = place(TimeStatusModalV1, { onTimeStatusChanged });
  open(listener);
  open(listener);
  choose('全部');
  expect(offered()).toEqual([]);
  open();
  choose('已结束');
  expect(listener.mock.calls).toEqual([[0, null]]);
  expect(onTimeStatusChanged.mock.calls).toEqual([
    [0, { id: 0, label: '全部', isSelect: true }],
    [3, { id: 3, label: '已结束', isSelect: false }],
  ]);
});

test('only a plain false keeps a panel closed or open', () => {
  const onModalWillShow = jest.fn().mockReturnValueOnce(false).mockReturnValue(0);
  const onModalWillHide = jest.fn().mockReturnValueOnce(false).mockReturnValue('');
  const onTimeStatusChanged = jest.fn();
  const open = place(TimeStatusModalV1, { onModalWillShow, onModalWillHide, onTimeStatusChanged });
  open();
  expect(offered()).toEqual([]);
  open();
  choose('未开始');
  expect(onTimeStatusChanged).toHaveBeenCalledTimes(1);
  expect(offered()).toHaveLength(4);
  choose('未开始');
  expect(offered()).toEqual([]);
});

test('on Android a panel closes when the app leaves, and none opens until it is back', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const open = place(TimeStatusModalV1);
  open();
  const turn = (state: 'active' | 'background') => {
    Object.assign(AppState, { currentState: state });
    act(() => jest.mocked(AppState.addEventListener).mock.lastCall?.[1](state));
  };
  turn('background');
  expect(offered()).toEqual([]);
  open();
  expect(offered()).toEqual([]);
  turn('active');
  open();
  expect(offered()).toHaveLength(4);
});
