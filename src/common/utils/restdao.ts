import { encodeText } from './encode';
import { requestJson } from './requestJson';

/* Requests to REST services, which take and give JSON. */

export const HttpMethod = { GET: 'GET', POST: 'POST', PUT: 'PUT', PATCH: 'PATCH', DELETE: 'DELETE' } as const;

export type RequestParameters = Readonly<Record<string, string | number | boolean | null | undefined>>;

export class Request {
  /** A slot "${name}" of the address takes the parameter of that name, escaped; nothing when there is none. */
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
  fetch({ address, parameters, ...request }: Request): Promise<unknown> {
    const filled = address.replace(/\$\{(\w+)\}/g, (_slot, name: string) =>
      encodeText(String(parameters[name] ?? '')),
    );
    return requestJson({ ...request, address: filled });
  }
}
