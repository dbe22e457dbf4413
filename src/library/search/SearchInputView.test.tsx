import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { fakeHost } from '#/host/testing/fakeHost';
import { SearchInputView } from './SearchInputView';

const OPTIONS = [
  { value: 'all', id: 1 },
  { value: 'courses', id: 2 },
];

test.each([
  [undefined, true],
  [{}, true],
  [{ key: 'Init' }, true],
  [{ key: 'Init-search' }, true],
  [{ key: 'x-ID-12-0-y' }, true],
  [{ key: 'id-12-1' }, false],
  [{ key: 'init-search' }, false],
])('cancel on the route %j closes the host page: %s', (state, closes) => {
  const { finishCurrentPage } = fakeHost().QzInstances.tov_kitestack ?? {};
  const goBack = jest.fn();
  render(<SearchInputView navigation={{ state, goBack }} />);
  fireEvent.press(screen.getByText('取消'));
  expect(finishCurrentPage).toHaveBeenCalledTimes(closes ? 1 : 0);
  expect(goBack).toHaveBeenCalledTimes(closes ? 0 : 1);
});

test('a pick is in force when its callback runs, and reaches the newest callbacks', () => {
  const bar = createRef<SearchInputView>();
  const picked: unknown[] = [];
  const onCancel = jest.fn();
  const { rerender } = render(<SearchInputView ref={bar} options={OPTIONS} onOptionSelect={jest.fn()} />);
  rerender(
    <SearchInputView
      ref={bar}
      options={[...OPTIONS]}
      onOptionSelect={(option, index) => picked.push([option, index, bar.current?.state.optionIndex])}
      onCancel={onCancel}
    />,
  );

  fireEvent.press(screen.getByText('all'));
  fireEvent.press(screen.getByText('courses'));
  fireEvent.press(screen.getByText('courses'));
  fireEvent.press(screen.getAllByText('courses')[1]);
  expect(picked).toEqual([
    [OPTIONS[1], 1, 1],
    [OPTIONS[1], 1, 1],
  ]);
  fireEvent.press(screen.getByText('取消'));
  expect(onCancel).toHaveBeenCalledWith();
});

test('a selection outside the options shows the first one', () => {
  render(<SearchInputView options={OPTIONS} defaultOptionIndex={5} />);
  expect(screen.getByText('all')).toBeOnTheScreen();
});
