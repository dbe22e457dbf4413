import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Type } from '../Type';
import { Festival } from '../utils/Festival';
import { Cell, type CellProps } from './Cell';

const {
  COLOR1: DARK,
  COLOR3: HIGHLIGHT,
  COLOR4: GREY,
  COLOR5: LIGHT,
  COLOR7: WHITE,
  COLOR14: ACCENT,
} = StaticColor;
const festival = new Festival();
const on = (day: string, isCurrentMonth = true) => ({ date: new Date(`${day}T09:00`), isCurrentMonth });

/** The colours of the number and of what surrounds it, then the second line and its colour. */
function look(props: CellProps) {
  render(<Cell {...props} />);
  const [mark, line] = screen.toJSON().children;
  const { backgroundColor: circle, borderColor: ring } = StyleSheet.flatten(mark.props.style);
  const { color: number } = StyleSheet.flatten(mark.children[0].props.style);
  return {
    number,
    circle,
    ring,
    ...(line && { [line.children[0]]: StyleSheet.flatten(line.props.style).color }),
  };
}

test.each<[string, Partial<CellProps>, ReturnType<typeof look>]>([
  ['an ordinary day', {}, { number: DARK }],
  ['the selected day', { isSelected: true }, { number: DARK, ring: ACCENT }],
  [
    'the current day, selected too',
    { isSelected: true, currentDate: new Date(2024, 1, 10, 23) },
    { number: WHITE, circle: ACCENT },
  ],
  [
    'the current day in the grid of another month',
    { isSelected: true, currentDate: new Date(2024, 1, 10), data: on('2024-02-10', false) },
    { number: LIGHT, ring: ACCENT },
  ],
  ['a lunar festival', { type: Type.CHINESE }, { number: DARK, 春节: HIGHLIGHT }],
  ['a lunar festival where lunar ones do not count', { type: 'other' }, { number: DARK }],
  [
    'a Gregorian festival there',
    { type: 'other', data: on('2024-02-14') },
    { number: DARK, 情人节: HIGHLIGHT },
  ],
  ['a solar term', { type: Type.CHINESE, data: on('2024-02-04') }, { number: DARK, 立春: GREY }],
  ['the first of a month', { type: Type.CHINESE, data: on('2024-03-10') }, { number: DARK, 初一: GREY }],
  [
    'a festival of the next month',
    { type: Type.CHINESE, data: on('2024-10-01', false) },
    { number: LIGHT, 国庆节: LIGHT },
  ],
  ['a day before the lunar tables', { type: Type.CHINESE, data: on('1900-01-30') }, { number: DARK }],
])('%s', (_, props, expected) => {
  expect(look({ type: Type.DEFAULT, data: on('2024-02-10'), festival, ...props })).toEqual(expected);
});

test('an owner may draw the content; equal day records do not draw it again', () => {
  const renderCell = jest.fn(() => <Text>休</Text>);
  const { rerender } = render(<Cell data={on('2024-02-10')} isSelected renderCell={renderCell} />);
  rerender(<Cell data={on('2024-02-10')} isSelected renderCell={renderCell} />);
  expect(screen.getByText('休')).toBeOnTheScreen();
  expect(renderCell.mock.calls).toEqual([[on('2024-02-10'), { isSelected: true }]]);
});
