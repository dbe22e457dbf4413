import { HOSTS } from '../service/hosts';
import { answer } from '../service/router';

// Some samples name places on the server that they come from.
const ORIGIN = 'http://phone';

export type Emit = (event: string, payload: readonly unknown[]) => void;

interface Question {
  method: string;
  url: string;
  /** A record on iOS, pairs on Android. */
  headers: Record<string, string> | [string, string][];
  data: { string?: string };
}

/** The toolkit's modules for the network. The sample services answer, in this process. */
export function network(os: 'android' | 'ios', emit: Emit) {
  const bodies = new Map<string, string>();
  let count = 0;

  async function ask(id: number, question: Question) {
    try {
      await answerFrom(id, question);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  async function answerFrom(id: number, { method, url, headers, data }: Question) {
    const { pathname, searchParams: query } = new URL(url, ORIGIN);
    const [, , hostKey = '', ...path] = pathname.split('/');
    const reply = await answer(HOSTS[hostKey], {
      method,
      path: `/${path.join('/')}`,
      query,
      headers: Object.fromEntries(Array.isArray(headers) ? headers : Object.entries(headers)),
      body: data.string ? JSON.parse(data.string) : undefined,
    });
    const body = JSON.stringify(reply.body ?? null);
    const blobId = `body-${id}`;
    bodies.set(blobId, body);
    emit('didReceiveNetworkResponse', [id, reply.status, { 'Content-Type': 'application/json' }, url]);
    emit('didReceiveNetworkData', [id, { blobId, offset: 0, size: body.length }]);
  }

  function sendOnIOS(question: Question, started: (id: number) => void) {
    const id = ++count;
    started(id);
    void ask(id, question);
  }

  function sendOnAndroid(
    method: string,
    url: string,
    id: number,
    headers: Question['headers'],
    data: Question['data'],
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
