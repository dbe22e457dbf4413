import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image as ToolkitImage } from 'react-native';
import { Image } from './Image';

const DEFAULT = 7;
const sources = () => screen.UNSAFE_getAllByType(ToolkitImage).map(({ props }) => props.source);
const picture = (uri?: string) => (
  <Image source={{ uri }} defaultSource={DEFAULT} accessible accessibilityLabel="封面" />
);

test('the default picture goes when the other one has loaded, and stands in for the next one again', () => {
  const { rerender } = render(picture('one'));
  expect(sources()).toEqual([DEFAULT, { uri: 'one' }]);
  fireEvent(screen.getByLabelText('封面'), 'load');
  expect(sources()).toEqual([{ uri: 'one' }]);
  rerender(picture('two'));
  expect(sources()).toEqual([DEFAULT, { uri: 'two' }]);
  rerender(picture());
  expect(sources()).toEqual([DEFAULT]);
});
