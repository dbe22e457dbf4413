import { requestJson, type RequestError } from './requestJson';
import { addPathParams, addQueryParams } from './requestPath';

const send = jest.spyOn(globalThis, 'fetch');

function answer(status: number, body: string) {
  send.mockResolvedValue({ ok: status < 300, status, text: () => Promise.resolve(body) } as Response);
}

beforeEach(() => send.mockReset());

test('JSON goes out and comes back, and a GET has no body', async () => {
  answer(200, '{"id":1}');
  const request = { address: 'https://service/things', headers: { 'X-Key': 'k' }, body: { name: '物' } };
  expect(await requestJson({ ...request, method: 'POST' })).toEqual({ id: 1 });
  expect(send).toHaveBeenLastCalledWith(request.address, {
    signal: expect.anything(),
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', 'X-Key': 'k' },
    body: '{"name":"物"}',
  });
  const wrapped = { code: '0', message: 'ok', data: { quantity: 5 } };
  answer(200, JSON.stringify(wrapped));
  expect(await requestJson({ ...request, method: 'GET' })).toEqual(wrapped);
  for (const code of [200, '200', '', 'OK', 'SUCCESS', 'COMMENT_SUCCESS']) {
    answer(200, JSON.stringify({ code, message: '好' }));
    expect(await requestJson({ ...request, method: 'POST' })).toMatchObject({ code });
  }
  answer(200, '');
  expect(await requestJson({ ...request, method: 'GET' })).toBeNull();
  expect(send.mock.lastCall?.[1]?.body).toBeUndefined();
});

test.each<[string, number, string, Partial<RequestError>]>([
  ['an error of the service', 404, '{"message":"没有"}', { code: 404, data: { message: '没有' } }],
  ['an error page', 502, '<html>', { code: 502, data: undefined }],
  ['text that is no JSON', 200, '<html>', { code: 200, data: undefined }],
  ['a fault that counts as a success', 200, '{"code":"BUSY","message":"忙"}', { data: expect.anything() }],
  ['one that has a number', 200, '{"code":500,"message":"忙"}', { data: expect.anything() }],
  ['one whose number is text', 200, '{"code":"500","message":"忙"}', { data: expect.anything() }],
])('%s rejects with what is known of it', async (_, status, body, error) => {
  answer(status, body);
  await expect(requestJson({ method: 'GET', address: 'https://service' })).rejects.toMatchObject(error);
});

test('the log says what has failed, without the keys in headers and query', async () => {
  answer(500, '{"token":"t"}');
  const request = { method: 'GET', address: 'https://service/things?auth=a', headers: { 'X-Key': 'k' } };
  await expect(requestJson(request)).rejects.toThrow();
  expect(console.info).toHaveBeenLastCalledWith('GET https://service/things:', 'Error: Answered 500');
});

test('without a base address nothing is sent, and no answer is a failure without a code', async () => {
  for (const address of ['undefined/v1/things', 'null/v1/things', '/v1/things', '']) {
    await expect(requestJson({ method: 'GET', address })).rejects.toMatchObject({ code: undefined });
  }
  expect(send).not.toHaveBeenCalled();
  send.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(requestJson({ method: 'GET', address: 'https://service' })).rejects.toMatchObject({
    code: undefined,
  });
});

test.each(['a\r\nX-Key: b', 'a\n', '\rGET /me HTTP/1.1', 'a\0'])(
  'the request goes without a header that could begin another one: %j',
  async (value) => {
    answer(200, '');
    const headers = { 'X-Context': value, 'X-Key': 'k' };
    await requestJson({ method: 'GET', address: 'https://service', headers });
    expect(send.mock.lastCall?.[1]?.headers).toEqual({ Accept: 'application/json', 'X-Key': 'k' });
  },
);

test('a dead connection is given up', async () => {
  jest.useFakeTimers();
  send.mockImplementation(
    (_address, request) =>
      new Promise((_resolve, reject) =>
        request?.signal?.addEventListener('abort', () => reject(new Error())),
      ),
  );
  const reply = requestJson({ method: 'GET', address: 'https://service' });
  const outcome = expect(reply).rejects.toMatchObject({ code: undefined });
  jest.advanceTimersByTime(30_000);
  await outcome;
  jest.useRealTimers();
});

test('a value cannot lead a path elsewhere', () => {
  const fill = (id: string | number) => addPathParams('/channels/{id}/tags?of={id}', '{id}', id);
  expect(fill(7)).toBe('/channels/7/tags?of={id}');
  expect(fill('a/../b?x=1&$&')).toBe('/channels/a%2F..%2Fb%3Fx%3D1%26%24%26/tags?of={id}');
  expect(() => fill('..')).toThrow();
  expect(addQueryParams(addQueryParams('/things', 'a', '1&2'), 'b', true)).toBe('/things?a=1%262&b=true');
});
