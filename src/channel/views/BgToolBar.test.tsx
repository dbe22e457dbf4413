import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { BgToolBar, type BgToolBarProps } from './BgToolBar';
import { toolBarLook } from './toolBarLook';

/** Leaves a page after a while, and gives what was reported of that. */
function leaveAfter(stay: number, props: Partial<BgToolBarProps<object>>) {
  const host = fakeHost({ Analytics: { trigger: jest.fn() } });
  jest.useFakeTimers({ now: 1000 });
  render(<BgToolBar {...toolBarLook(true)} title="频道" {...props} />);
  jest.setSystemTime(1000 + stay);
  fireEvent.press(screen.getByLabelText('返回'));
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalledTimes(1);
  return jest.mocked(host.Analytics?.trigger)?.mock.lastCall?.[1];
}

test.each([
  [9000, '0:09'],
  [65_000, '1:05'],
  [119_600, '1:60'],
])('leaving a single page after %i ms reports %s', (stay, staytimeValue) => {
  for (const isNewUi of [false, true]) {
    expect(leaveAfter(stay, { singlePage: true, isNewUi })).toEqual({
      op_time: 1000 + stay,
      staytime: stay,
      staytimeValue,
      channel_title: '频道',
    });
  }
});

test('leaving any other page reports nothing', () => expect(leaveAfter(1, {})).toBeUndefined());
