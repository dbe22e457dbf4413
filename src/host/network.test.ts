import { act } from '@testing-library/react-native';
import { watchOnline } from './network';
import { fakeHost } from './testing/fakeHost';

test('a connection is reported at once, then when it has changed, until the watching ends', async () => {
  let status = 'WiFi';
  const { EventCenter } = fakeHost({
    QzInstances: { tov_network: { getStatus: () => Promise.resolve(status) } },
  });
  const change = (to: string) =>
    act(async () => {
      status = to;
      EventCenter.trigger('tov_network_status_change', '');
    });
  const report = jest.fn();
  const stop = watchOnline(report);
  await change('4G');
  await change('Unknown');
  await change('WiFi');
  expect(report.mock.calls).toEqual([[true], [false], [true]]);
  stop();
  await change('Unknown');
  expect(report).toHaveBeenCalledTimes(3);
});
