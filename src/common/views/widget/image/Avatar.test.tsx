import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Avatar, type AvatarProps } from './Avatar';
import { Image } from './Image';
import groupPicture from './res/ic_df_group.png';
import personPicture from './res/ic_df_person.png';

function given(props: AvatarProps) {
  render(<Avatar {...props} />);
  const { style, ...rest } = screen.UNSAFE_getByType(Image).props;
  return { ...rest, ...StyleSheet.flatten(style) };
}

test.each<[AvatarProps, object]>([
  [
    { type: 'default', size: 50 },
    { defaultSource: personPicture, circle: true, width: 50, height: 50 },
  ],
  [
    { type: 'default', defaultSource: undefined, circle: undefined },
    { defaultSource: personPicture, circle: true },
  ],
  [
    { type: 'mix', circle: false, size: 70 },
    { defaultSource: groupPicture, circle: false, height: 70 },
  ],
  [{ type: 'group', defaultSource: 9 }, { defaultSource: 9 }],
  [
    { size: 60, style: { width: 100, marginTop: 12 } },
    { width: 60, height: 60, marginTop: 12 },
  ],
  [
    { size: 0, style: { width: 70, height: 71 } },
    { width: 70, height: 71 },
  ],
  [
    { size: 50, circle: true, style: { height: 40 } },
    { width: 50, height: 40 },
  ],
])('%j', (props, expected) => {
  expect(given(props)).toMatchObject(expected);
});

test('without a kind nothing stands in for the picture', () => {
  expect(given({ size: 50 }).defaultSource).toBeUndefined();
});
