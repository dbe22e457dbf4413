import { HOSTS } from '../service/hosts';
import { answer } from '../service/router';

// Some samples name places on the server that they come from.
const ORIGIN = 'http://phone';

export type Emit = (event: string, payload: readonly unknown[]) => void;

interface Sent {
  method: string;
  url: string;
  /** A record on iOS, pairs on Android. */
  headers: Record<string, string> | [string, string][];
  data: { string?: string };
}

/** A request, as a service gets it. */
export interface Question {
  method: string;
  url: string;
  headers: Readonly<Record<string, string>>;
  body: string;
}

export interface Reply {
  status: number;
  text: string;
}

/** What answers the pages. An error is a connection that fails. */
export type Services = (question: Question) => Promise<Reply>;

/** The sample services, in this process. */
export const sampleServices: Services = async ({ method, url, headers, body }) => {
  const { pathname, searchParams: query } = new URL(url, ORIGIN);
  const [, , hostKey = '', ...path] = pathname.split('/');
  const reply = await answer(HOSTS[hostKey], {
    method,
    path: `/${path.join('/')}`,
    query,
    headers,
    body: body ? JSON.parse(body) : undefined,
  });
  return { status: reply.status, text: JSON.stringify(reply.body ?? null) };
};

/** The toolkit's modules for the network. */
export function network(os: 'android' | 'ios', emit: Emit, services = sampleServices) {
  const bodies = new Map<string, string>();
  let count = 0;

  async function ask(id: number, { method, url, headers, data }: Sent) {
    try {
      const { status, text } = await services({
        method,
        url,
        headers: Object.fromEntries(Array.isArray(headers) ? headers : Object.entries(headers)),
        body: data.string ?? '',
      });
      const blobId = `body-${id}`;
      bodies.set(blobId, text);
      emit('didReceiveNetworkResponse', [id, status, { 'Content-Type': 'application/json' }, url]);
      emit('didReceiveNetworkData', [id, { blobId, offset: 0, size: text.length }]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  function sendOnIOS(question: Sent, started: (id: number) => void) {
    const id = ++count;
    started(id);
    void ask(id, question);
  }

  function sendOnAndroid(
    method: string,
    url: string,
    id: number,
    headers: Sent['headers'],
    data: Sent['data'],
  ) {
    void ask(id, { method, url, headers, data });
  }

  return {
    Networking: {
      sendRequest: os === 'ios' ? sendOnIOS : sendOnAndroid,
      abortRequest: () => undefined,
    },
    FileReaderModule: {
      readAsText: ({ blobId }: { blobId: string }) => Promise.resolve(bodies.get(blobId)),
    },
  };
}
