import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startTransition, useState } from 'react';
import { Image as ToolkitImage } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { Image } from './Image';

// Lets a test stop in the midst of a drawing.
jest.mock('scheduler', () => jest.requireActual('scheduler/unstable_mock'));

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

test('what a page draws bit by bit does not begin anew with a picture that comes', () => {
  const scheduler = jest.requireMock('scheduler');
  const { create } = jest.requireActual('react-test-renderer');
  const drawn: number[] = [];
  function Section({ number }: { number: number }) {
    drawn.push(number);
    scheduler.log(number);
    return null;
  }
  let drawMore = () => {};
  function Page() {
    const [sections, setSections] = useState<readonly number[]>([]);
    drawMore = () => startTransition(() => setSections([1, 2, 3]));
    return (
      <>
        {picture('one')}
        {sections.map((number) => (
          <Section key={number} number={number} />
        ))}
      </>
    );
  }
  jest.replaceProperty(globalThis, 'IS_REACT_ACT_ENVIRONMENT', false);
  const page = create(<Page />, { unstable_isConcurrent: true });
  scheduler.unstable_flushAllWithoutAsserting();
  const pictures = () => page.root.findAllByType(ToolkitImage);

  drawMore();
  scheduler.unstable_flushNumberOfYields(2);
  // An iPhone tells of it as urgently as of a tap.
  page.unstable_flushSync(() => pictures()[1].props.onLoad());
  scheduler.unstable_flushAllWithoutAsserting();
  expect(drawn).toEqual([1, 2, 3]);
  expect(pictures()).toHaveLength(1);
});
