import { isWebAddress } from './isWebAddress';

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
  /** Gives the reply's JSON, nothing for an empty reply; rejects when anything goes wrong. */
  async fetch({ method, address, parameters, body, headers }: Request): Promise<unknown> {
    const filled = address.replace(/\$\{(\w+)\}/g, (_slot, name: string) =>
      encodeURIComponent(parameters[name] ?? ''),
    );
    // Without its base, an address would mean a place beside the page that asks.
    if (!isWebAddress(filled)) throw new Error(`${address} is no web address`);

    const response = await fetch(filled, {
      method,
      headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} ${address} answered ${response.status}`);
    return text ? (JSON.parse(text) as unknown) : undefined;
  }
}
