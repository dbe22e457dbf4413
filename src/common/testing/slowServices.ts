import { fakeServices } from './fakeServices';
import { wait } from './wait';

/** Services that answer when the test says so, by fake timers. */
export function slowServices() {
  const waiting: { request: string; settle: (body: unknown) => void }[] = [];
  fakeServices({
    https: (_body, { method, address, body }) =>
      new Promise((settle) =>
        waiting.push({ request: [method, address, body].filter(Boolean).join(' '), settle }),
      ),
  });
  return {
    /** Those that wait for an answer, each with its method, address and body. */
    requests: () => waiting.map(({ request }) => request),
    /** Answers the oldest request that has this in it. Without a body the connection breaks. */
    async answer(part: string, body?: unknown) {
      const at = waiting.findIndex(({ request }) => request.includes(part));
      waiting.splice(at, 1)[0]?.settle(body);
      await wait();
    },
  };
}
