import pickBy from 'lodash/pickBy';
import { isWebAddress } from './isWebAddress';

/** After so long a connection counts as dead, and the page can say so. */
const LONGEST_WAIT = 30_000;

export interface JsonRequest {
  method: string;
  /** The whole address. Without a base address in front it is none, and nothing is sent. */
  address: string;
  headers?: Readonly<Record<string, string>>;
  body?: unknown;
}

/** Why a request gave nothing: the status and the body of the answer, as far as there was one. */
export class RequestError extends Error {
  constructor(
    readonly code?: number,
    readonly data?: unknown,
  ) {
    super(code === undefined ? 'No answer' : `Answered ${code}`);
  }
}

/**
 * JSON goes out, JSON comes back, null where the answer is empty. Address and headers may hold what a page's address or
 * another answer has brought, and the answer may be anything: its JSON goes through a reader of `#/host/json`.
 *
 * The log says what has failed, in release builds, too, without headers and query: those carry keys.
 */
export async function requestJson(request: JsonRequest): Promise<unknown> {
  try {
    return await send(request);
  } catch (error) {
    console.info(`${request.method} ${request.address.split('?')[0]}:`, String(error));
    throw error;
  }
}

async function send({ method, address, headers, body }: JsonRequest): Promise<unknown> {
  if (!isWebAddress(address)) throw new RequestError();
  const sendsBody = body !== undefined && method !== 'GET';
  const { ok, status, text } = await exchange(address, {
    method,
    headers: {
      Accept: 'application/json',
      ...(sendsBody && { 'Content-Type': 'application/json' }),
      ...pickBy(headers, isOneLine),
    },
    body: sendsBody ? JSON.stringify(body) : undefined,
  });
  const reply = readReply(text);
  if (!ok || reply === BROKEN) throw new RequestError(status, reply === BROKEN ? undefined : reply);
  return reply;
}

/**
 * A phone takes what follows a line break in a header for the next header, or even the next request. Such a value is left
 * out, as if the page's address had not named it.
 */
const isOneLine = (value: string) => !/[\0\r\n]/.test(value);

async function exchange(address: string, request: RequestInit) {
  const abort = new AbortController();
  const wait = setTimeout(() => abort.abort(), LONGEST_WAIT);
  try {
    const response = await fetch(address, { ...request, signal: abort.signal });
    return { ok: response.ok, status: response.status, text: await response.text() };
  } catch {
    throw new RequestError();
  } finally {
    clearTimeout(wait);
  }
}

const BROKEN = Symbol('broken');

function readReply(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return BROKEN;
  }
}
