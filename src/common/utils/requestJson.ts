import isObject from 'lodash/isObject';
import { asText, isRecord } from '#/host/json';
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
export async function requestJson({ method, address, headers, body }: JsonRequest): Promise<unknown> {
  const sent: Record<string, string> = { Accept: 'application/json' };
  const sendsBody = body !== undefined && method !== 'GET';
  if (sendsBody) sent['Content-Type'] = 'application/json';
  for (const name in headers) {
    const value = headers[name];
    // A phone takes what follows a line break for the next header, or even the next request.
    if (value !== undefined && !/[\0\r\n]/.test(value)) sent[name] = value;
  }

  const abort = new AbortController();
  const wait = setTimeout(() => abort.abort(), LONGEST_WAIT);
  try {
    if (!isWebAddress(address)) throw new RequestError();
    const response = await fetch(address, {
      method,
      headers: sent,
      body: sendsBody ? JSON.stringify(body) : undefined,
      signal: abort.signal,
    });
    const reply = readReply(await response.text());
    if (response.ok && reply !== undefined && !isFault(reply)) return reply;
    throw new RequestError(response.status, reply);
  } catch (error) {
    const failure = error instanceof RequestError ? error : new RequestError();
    console.info(`${method} ${address.split('?')[0]}:`, String(failure));
    throw failure;
  } finally {
    clearTimeout(wait);
  }
}

/** The code of a fault is a word or its number. */
const FAULT = /^[a-z]|^[45]\d\d$/i;
/** Some words confirm, alone or behind what has been done. */
const SUCCESS = /^(ok|(.*[^a-z])?success)$/i;

/**
 * Services name a fault by a code, with a message; one that is too busy may do so under the status of a success. What has
 * more in it than texts and numbers is a real answer.
 */
function isFault(reply: unknown): boolean {
  if (!isRecord(reply) || typeof reply.message !== 'string') return false;
  const code = asText(reply.code) ?? '';
  return FAULT.test(code) && !SUCCESS.test(code) && !Object.values(reply).some(isObject);
}

/** Nothing for what is no JSON. */
function readReply(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return undefined;
  }
}
