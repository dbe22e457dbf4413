import { waitFor } from '@testing-library/react-native';
import { listen, trigger } from './eventCenter';
import { fakeHost } from './testing/fakeHost';

test('a host that throws when it is told something, or shall tell no more, does no harm', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const refuse = () => {
    throw new Error('busy with https://host/things?key=k3y');
  };
  const { EventCenter } = fakeHost();
  Object.assign(EventCenter, { trigger: refuse, unregister: refuse });
  expect(trigger('seen')).toBe(false);
  listen('changed', () => {})();
  await waitFor(() =>
    expect(warn.mock.calls).toEqual([
      ['The host did not take seen:', 'Error: busy with https://host/things'],
      ['The host did not stop telling of changed'],
    ]),
  );
  warn.mockRestore();
});
