import { waitFor } from '@testing-library/react-native';
import { closeHostPage, goPage } from './kitestack';
import { fakeHost, openedPages } from './testing/fakeHost';

test('a host that throws when it shall open or close a page does no harm', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const refuse = () => {
    throw new Error('busy');
  };
  fakeHost({ QzInstances: { tov_kitestack: { goPage: refuse, finishCurrentPage: refuse } } });
  goPage('cmp://other/index');
  closeHostPage();
  await waitFor(() =>
    expect(warn.mock.calls).toEqual([['The host did not open a page'], ['The host did not close the page']]),
  );
  warn.mockRestore();
});

test('a second tap on the way to a page, or out of one, is not for the host', () => {
  const { finishCurrentPage } = fakeHost().QzInstances.tov_kitestack!;
  for (const page of ['cmp://a/b', 'cmp://a/b', 'cmp://a/c']) goPage(page);
  expect(openedPages()).toEqual(['cmp://a/b', 'cmp://a/c']);
  closeHostPage();
  closeHostPage();
  expect(finishCurrentPage).toHaveBeenCalledTimes(1);
});
