import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import type { TagSubscribeGroup } from './api';
import { GroupRow } from './GroupRow';

let now = Date.now();
beforeEach(() => jest.useFakeTimers({ now: (now += 1000) }));

test.each<[TagSubscribeGroup, string]>([
  [{ tags: [{ id: 7 }, { id: 'a' }], channel_name: 'A&B #1' }, '%5B7,%22a%22%5D&title=A%26B%20%231'],
  [{ tags: [{ id: '' }, { id: 0 }, { title: '安全' }], channel_name: '' }, '%5B%5D'],
  [{}, '%5B%5D'],
])('%j opens its channel with its tags, once for two quick taps', (group, query) => {
  const { goPage } = fakeHost().QzInstances.tov_kitestack ?? {};
  const resources = { items: [{ title: '课' }] };
  render(<GroupRow group={{ channel_id: 'c', ...group, resources }} deltaTimeStamp={0} onMenu={jest.fn()} />);
  for (let taps = 0; taps < 2; taps += 1) fireEvent.press(screen.getByText('查看更多'));
  const page = `react://com.qz.tov.component.ele-channel/resources?channel_id=c&tags_id=${query}`;
  expect(jest.mocked(goPage)?.mock.calls).toEqual([[{ page }]]);
});
