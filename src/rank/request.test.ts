import { NativeModules } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { request } from './request';

const goPage = jest.fn();
const UcModule = {
  getRefreshToken: jest.fn(async () => 'token'),
  refreshToken: jest.fn(async (_token: string) => true),
  updateServerTime: jest.fn(async () => true),
};
const fetched = jest.spyOn(globalThis, 'fetch');

const REFUSED = (code: string) => [401, { code, message: '不行' }] as const;

/** Sends a request that gets these answers in turn, and gives what came of it and the headers that went out. */
async function send(...answers: (readonly [status: number, body: unknown])[]) {
  let nonce = 0;
  fetched.mockReset();
  for (const [status, body] of answers) {
    const text = async () => (typeof body === 'string' ? body : JSON.stringify(body));
    fetched.mockResolvedValueOnce({ ok: status < 300, status, text } as Response);
  }
  fakeHost({
    QzInstances: {
      tov_kitestack: { goPage },
      tov_uc: {
        getMACContent: ({ url, method }, ok) =>
          ok(JSON.stringify({ returnMessage: `${method} ${url} ${++nonce}` })),
      },
    },
  });
  const wanted = { method: 'POST', address: 'https://a.example/b', headers: { key: 'k' }, body: [1] };
  const outcome = await request(wanted).catch((error) => error.data?.message ?? error.message);
  return { outcome, sent: fetched.mock.calls.map(([, sent]) => sent) };
}

beforeEach(() => {
  jest.clearAllMocks();
  NativeModules.UcModule = UcModule;
});
afterAll(() => delete NativeModules.UcModule);

test.each<[string, jest.Mock[]]>([
  ['UC/AUTH_TOKEN_EXPIRED', [UcModule.refreshToken]],
  ['UC/AUTH_INVALID_TIMESTAMP', [UcModule.updateServerTime]],
  ['UC/NONCE_INVALID', []],
])('after %s the request is signed and sent again, once', async (code, asked) => {
  const { outcome, sent } = await send(REFUSED(code), [200, 'null']);
  expect(outcome).toBeNull();
  for (const mock of asked) expect(mock).toHaveBeenCalledTimes(1);
  expect(sent).toEqual(
    [1, 2].map((nonce) =>
      expect.objectContaining({
        body: '[1]',
        headers: expect.objectContaining({
          key: 'k',
          Authorization: `POST https://a.example/b ${nonce}`,
        }),
      }),
    ),
  );
  expect((await send(REFUSED(code), [500, { code, message: '还是不行' }])).outcome).toBe('还是不行');
});

test.each([
  ['UC/AUTH_TOKEN_EXPIRED', 'refresh token fail'],
  ['UC/AUTH_INVALID_TIMESTAMP', 'update server time fail'],
])('%s stays a failure where the user centre does not help', async (code, message) => {
  UcModule.refreshToken.mockResolvedValueOnce(false);
  UcModule.updateServerTime.mockResolvedValueOnce(false);
  expect(await send(REFUSED(code))).toMatchObject({ outcome: message, sent: [{}] });
  delete NativeModules.UcModule;
  expect((await send(REFUSED(code))).outcome).toBe(message);
});

test('any other refusal is final, and who has no valid log-in any more is led out', async () => {
  expect(await send(REFUSED('OTHER'))).toMatchObject({ outcome: '不行', sent: [{}] });
  expect(await send([404, { code: 'UC/NONCE_INVALID', message: 'x' }])).toMatchObject({
    outcome: 'x',
    sent: [{}],
  });
  expect(goPage).not.toHaveBeenCalled();
  expect(await send(REFUSED('UC/AUTH_INVALID_TOKEN'))).toMatchObject({ outcome: '不行', sent: [{}] });
  expect(goPage).toHaveBeenCalledWith({ page: 'cmp://com.qz.tov.uc_component/logout' });
});
