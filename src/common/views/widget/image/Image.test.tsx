import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image as ToolkitImage } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { Image } from './Image';

const DEFAULT = 7;
const sources = () => screen.UNSAFE_getAllByType(ToolkitImage).map(({ props }) => props.source);
const picture = (uri?: string) => (
  <Image source={{ uri }} defaultSource={DEFAULT} accessible accessibilityLabel="封面" />
);

test('the default picture goes when the other one has loaded, and stands in for the next one again', () => {
  const { rerender } = render(picture('one'));
  expect(sources()).toEqual([DEFAULT, { uri: 'one' }]);
  const first = screen.getByLabelText('封面');
  fireEvent(first, 'load');
  expect(sources()).toEqual([{ uri: 'one' }]);
  rerender(picture('two'));
  expect(sources()).toEqual([DEFAULT, { uri: 'two' }]);
  // In the same view, an iPhone would go on showing the first one over it.
  expect(screen.getByLabelText('封面')).not.toBe(first);
  rerender(picture());
  expect(sources()).toEqual([DEFAULT]);
});

test('a picture that failed without a connection is tried again once there is one', async () => {
  const getStatus = jest.fn().mockResolvedValue('Unknown');
  const { EventCenter } = fakeHost({ QzInstances: { tov_network: { getStatus } } });
  render(picture('one'));
  const first = screen.getByLabelText('封面');
  await act(async () => void fireEvent(first, 'error'));
  getStatus.mockResolvedValue('WiFi');
  await act(async () => EventCenter.trigger('tov_network_status_change', ''));
  const second = screen.getByLabelText('封面');
  expect(second).not.toBe(first);
  // What fails with a connection will not come by itself.
  await act(async () => void fireEvent(second, 'error'));
  expect(screen.getByLabelText('封面')).toBe(second);
});
