import { requestJson } from './requestJson';
import { addPathParams } from './requestPath';

/* Requests to REST services, which take and give JSON. */

export const HttpMethod = { GET: 'GET', POST: 'POST', PUT: 'PUT', PATCH: 'PATCH', DELETE: 'DELETE' } as const;

export type RequestParameters = Readonly<Record<string, string | number | boolean | null | undefined>>;

export class Request {
  /**
   * A slot "${name}" of the address takes the parameter of that name, escaped; nothing when there is none. A value that
   * would lead to another path is refused.
   */
  constructor(
    readonly method: keyof typeof HttpMethod,
    readonly address: string,
    readonly parameters: RequestParameters = {},
    readonly body?: unknown,
    readonly headers: Readonly<Record<string, string>> = {},
  ) {}
}

export class RestClient {
  /** Gives the reply's JSON, null for an empty reply; rejects when anything goes wrong. */
  async fetch({ address, parameters, ...request }: Request): Promise<unknown> {
    const filled = address.replace(/\$\{(\w+)\}/g, (slot, name: string) =>
      addPathParams(slot, slot, parameters[name] ?? ''),
    );
    return requestJson({ ...request, address: filled });
  }
}
