type Answer = readonly [status: number, body: unknown];

/**
 * Puts services in the place of the network: an address gets the answer of the first entry whose key it holds,
 * any other stays without one. Gives what lists the requests so far.
 */
export function fakeServices(answers: Readonly<Record<string, Answer>>) {
  const fetched = jest.spyOn(globalThis, 'fetch').mockReset();
  fetched.mockImplementation((address) => {
    const found = Object.entries(answers).find(([part]) => addressOf(address).includes(part));
    if (!found) return Promise.reject(new TypeError('Failed to fetch'));
    const [status, body] = found[1];
    const text = () => Promise.resolve(JSON.stringify(body));
    return Promise.resolve({ ok: status < 300, status, text } as Response);
  });
  return () => fetched.mock.calls.map(([address, request]) => ({ address: addressOf(address), ...request }));
}

const addressOf = (address: RequestInfo | URL) => (typeof address === 'string' ? address : '');
