interface Asked extends RequestInit {
  address: string;
}

/**
 * A function makes the body out of the request's own. The promise of a body is a slow answer, and an undefined one a
 * connection that breaks.
 */
type Answer =
  readonly [status: number, body: unknown] | ((body: ReturnType<typeof JSON.parse>, asked: Asked) => unknown);

/**
 * Puts services in the place of the network: an address gets the answer of the first entry whose key it holds,
 * any other stays without one. Gives what lists the requests so far.
 */
export function fakeServices(answers: Readonly<Record<string, Answer>>) {
  const fetched = jest.spyOn(globalThis, 'fetch').mockReset();
  const readRequest = (address: unknown, request?: RequestInit) => ({ address: textOf(address), ...request });
  fetched.mockImplementation((...args) => {
    const asked = readRequest(...args);
    const found = Object.entries(answers).find(([part]) => asked.address.includes(part));
    if (!found) return Promise.reject(NO_ANSWER);
    const answer = found[1];
    const [status, body] =
      typeof answer === 'function' ? [200, answer(JSON.parse(textOf(asked.body) || 'null'), asked)] : answer;
    const text = async () => {
      const reply = JSON.stringify(await body);
      if (reply === undefined) throw NO_ANSWER;
      return reply;
    };
    return Promise.resolve({ ok: status < 300, status, text } as Response);
  });
  return () => fetched.mock.calls.map((args) => readRequest(...args));
}

const NO_ANSWER = new TypeError('Failed to fetch');

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
