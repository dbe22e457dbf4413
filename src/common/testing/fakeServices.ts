/** A function makes the body out of the request's own. */
type Answer = readonly [status: number, body: unknown] | ((asked: ReturnType<typeof JSON.parse>) => unknown);

/**
 * Puts services in the place of the network: an address gets the answer of the first entry whose key it holds,
 * any other stays without one. Gives what lists the requests so far.
 */
export function fakeServices(answers: Readonly<Record<string, Answer>>) {
  const fetched = jest.spyOn(globalThis, 'fetch').mockReset();
  fetched.mockImplementation((address, request) => {
    const found = Object.entries(answers).find(([part]) => textOf(address).includes(part));
    if (!found) return Promise.reject(new TypeError('Failed to fetch'));
    const answer = found[1];
    const [status, body] =
      typeof answer === 'function' ? [200, answer(JSON.parse(textOf(request?.body) || 'null'))] : answer;
    const text = () => Promise.resolve(JSON.stringify(body));
    return Promise.resolve({ ok: status < 300, status, text } as Response);
  });
  return () => fetched.mock.calls.map(([address, request]) => ({ address: textOf(address), ...request }));
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
