import { useState } from 'react';
import { Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeTouch } from '#/common/utils/secondTap';
import { ModalWindow } from './ModalWindow';

function Opener({ name, children }: { name: string; children?: React.ReactNode }) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Text onPress={() => setVisible(!visible)}>{`${name} ${visible ? 'open' : 'closed'}`}</Text>
      <ModalWindow visible={visible} onRequestClose={() => setVisible(false)}>
        <Text>{`in ${name}`}</Text>
        {children}
      </ModalWindow>
    </>
  );
}

test('of two windows side by side the second closes at once, until the first has left; one opens over another', () => {
  render(
    <>
      <Opener name="menu">
        <Opener name="question" />
      </Opener>
      <Opener name="filter" />
    </>,
  );
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  press('menu closed');
  press('filter closed');
  expect(screen.getByText('filter closed')).toBeVisible();
  expect(screen.queryByText('in filter')).toBeNull();
  press('question closed');
  expect(screen.getByText('in question')).toBeVisible();

  press('menu open');
  press('filter closed');
  expect(screen.getByText('in filter')).toBeVisible();
});

test('a window that an answer opens while another one leaves comes when that one has gone', () => {
  const windows = (first: boolean, second: boolean) => (
    <>
      <ModalWindow visible={first} onRequestClose={closeFirst}>
        <Text>first</Text>
      </ModalWindow>
      <ModalWindow visible={second} onRequestClose={closeSecond}>
        <Text>second</Text>
      </ModalWindow>
    </>
  );
  const [closeFirst, closeSecond] = [jest.fn(), jest.fn()];
  const { rerender } = render(windows(true, false));
  rerender(windows(false, true));
  expect(screen.getByText('second')).toBeVisible();
  expect(closeSecond).not.toHaveBeenCalled();
  rerender(windows(true, false));
  rerender(windows(false, false));
  rerender(windows(true, false));
  expect(screen.getByText('first')).toBeVisible();
  expect(closeFirst).not.toHaveBeenCalled();
});

test('a window that comes long after the last touch takes none until it can have been seen', () => {
  jest.useFakeTimers();
  const answer = jest.fn();
  const question = (visible: boolean) => (
    <ModalWindow visible={visible} onRequestClose={() => {}}>
      <Text onPress={answer}>sure?</Text>
    </ModalWindow>
  );
  const { rerender } = render(question(false));
  takeTouch(0, 0);
  jest.advanceTimersByTime(1000);
  rerender(question(true));
  fireEvent.press(screen.getByText('sure?'));
  expect(answer).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  fireEvent.press(screen.getByText('sure?'));
  expect(answer).toHaveBeenCalled();
});
