import { HttpMethod, Request, RestClient } from './restdao';

const BASE = 'https://market.example/v2';
const web = jest.spyOn(globalThis, 'fetch');
const client = new RestClient();

function answer(text: string, status = 200) {
  web.mockResolvedValueOnce({ ok: status < 300, status, text: () => Promise.resolve(text) } as Response);
}

test('parameters fill the slots of the address, escaped, and the body goes as JSON', async () => {
  answer('{"id":"7"}');
  const address = `${BASE}/apps/\${id}?from=\${from}&none=\${none}`;
  const parameters = { id: 'a/b&c', from: 0 };
  const request = new Request(HttpMethod.POST, address, parameters, { score: 5 }, { 'tenant-id': 't1' });
  await expect(client.fetch(request)).resolves.toEqual({ id: '7' });
  expect(web).toHaveBeenCalledWith(`${BASE}/apps/a%2Fb%26c?from=0&none=`, {
    signal: expect.anything(),
    method: 'POST',
    headers: expect.objectContaining({ 'Content-Type': 'application/json', 'tenant-id': 't1' }),
    body: '{"score":5}',
  });
});

test('an empty reply is a success, and whatever goes wrong rejects', async () => {
  const request = new Request(HttpMethod.GET, BASE);
  answer('');
  await expect(client.fetch(request)).resolves.toBeNull();
  answer('{"code":"FAULT"}', 500);
  await expect(client.fetch(request)).rejects.toThrow('500');
  answer('<html>');
  await expect(client.fetch(request)).rejects.toThrow();
  web.mockRejectedValueOnce(new TypeError('offline'));
  await expect(client.fetch(request)).rejects.toThrow();
  web.mockClear();
  await expect(client.fetch(new Request(HttpMethod.GET, 'undefined/v1/apps'))).rejects.toThrow();
  const elsewhere = new Request(HttpMethod.GET, `${BASE}/apps/\${id}/download`, { id: '..' });
  await expect(client.fetch(elsewhere)).rejects.toThrow();
  expect(web).not.toHaveBeenCalled();
});
