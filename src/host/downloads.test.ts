import { waitFor } from '@testing-library/react-native';
import { listenToDownloads } from './downloads';
import { fakeDownloader } from './testing/fakeDownloader';
import { fakeHost } from './testing/fakeHost';

test('a host that throws when nobody listens to its downloads any more does no harm', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { service, tell } = fakeDownloader();
  service.unregister.mockImplementation(() => {
    throw new Error('busy');
  });
  fakeHost({ QzInstances: { tov_downloader: service } });
  const end = listenToDownloads(() => {});
  tell({ eventType: 'register', callbackId: '7' });
  end();
  await waitFor(() => expect(warn.mock.calls).toEqual([['The host did not stop telling of downloads']]));
  warn.mockRestore();
});
