import { fakeHost } from './testing/fakeHost';
import { getUcHeader } from './userCentre';

const URL = 'https://service/things?app_key=k3y';

test.each([
  ['MAC id="1",mac="a+/="', 'MAC id="1",mac="a+/="'],
  ['MAC id=\\"1\\",\r\n mac=\\"a\\"\n', 'MAC id="1", mac="a"'],
  ['', undefined],
  [{ id: 1 }, undefined],
])('a host that signs by %j gives a header of one line, or none', async (returnMessage, Authorization) => {
  const getMACContent = (_request: object, ok: (text: string) => void) =>
    ok(JSON.stringify({ returnMessage }));
  fakeHost({ QzInstances: { tov_uc: { getMACContent } } });
  expect(await getUcHeader(URL)).toEqual(Authorization ? { Authorization } : {});
});

test('the log says that the host does not sign, and no key that stands in what the host says', async () => {
  const getMACContent = ({ url }: { url: string }, _ok: unknown, fail?: (text: string) => void) =>
    fail?.(JSON.stringify({ message: `refused: ${url}` }));
  fakeHost({ QzInstances: { tov_uc: { getMACContent } } });
  await expect(getUcHeader(URL)).rejects.toThrow('refused');
  expect(jest.mocked(console.info).mock.lastCall).toEqual([
    'The host does not sign GET https://service/things:',
    'Error: refused: https://service/things',
  ]);
});
