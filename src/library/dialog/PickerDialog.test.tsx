import { createRef, type RefObject } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { wait } from '#/common/testing/wait';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { AddressSelector } from '../AddressSelector';
import { DatePicker } from '../DatePicker';

const choose = (name: string) => fireEvent.press(screen.getByText(name));
const open = (dialog: RefObject<DialogHandle | null>) => {
  act(() => dialog.current?.show());
  return wait();
};

beforeEach(() => jest.useFakeTimers());

test('a chosen day stays inside a shorter month, and an answer comes when the dialog has gone', async () => {
  const dialog = createRef<DialogHandle>();
  const onConfirm = jest.fn(() => expect(screen.queryByText('2024年')).toBeNull());
  render(<DatePicker ref={dialog} date={new Date(2024, 0, 31)} onConfirm={onConfirm} />);
  expect(screen.queryByText('2024年')).toBeNull();
  act(() => dialog.current?.show());
  choose('2月');
  choose('确定');
  expect(onConfirm.mock.calls).toEqual([[new Date(2024, 1, 29)]]);
});

test('each list of regions belongs to the one chosen before it', async () => {
  const dialog = createRef<DialogHandle>();
  const onConfirm = jest.fn();
  const xiamen = { name: '厦门市', children: [{ name: '思明区' }] };
  const fuzhou = { name: '福州市', children: [{ name: '鼓楼区' }, { name: '台江区' }] };
  const hongKong = { name: '香港' };
  const regions = [{ name: '福建省', children: [fuzhou, xiamen] }, hongKong];
  render(<AddressSelector ref={dialog} regions={regions} onConfirm={onConfirm} />);

  await open(dialog);
  choose('台江区');
  choose('厦门市');
  choose('确定');
  await open(dialog);
  choose('香港');
  choose('确定');
  expect(onConfirm.mock.calls).toEqual([[[regions[0], xiamen, { name: '思明区' }]], [[hongKong]]]);
});
