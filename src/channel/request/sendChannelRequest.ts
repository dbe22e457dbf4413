import omit from 'lodash/omit';
import { DebugLog } from '#/common/utils/DebugLog';
import { inSession } from '#/common/utils/inSession';
import { RequestError, requestJson } from '#/common/utils/requestJson';
import { addQuery, addQueryParams } from '#/common/utils/requestPath';
import { isRecord, readRecord } from '#/host/json';
import type { CatalogFilter } from '#/tag/records';
import { appType, type ResourceQuery } from '../constants/ResourceQueryVo';
import { requestStaticMirror } from './staticMirror';

export { appKeyHeader as buildRequestHeaders } from '#/common/utils/appKeyHeader';

/* The one way on which the channel's requests leave. Replies are not logged: resources can carry keys. */

type Headers = Readonly<Record<string, string>>;
type Host = string | null | undefined;

const FAILED = '请求失败';
/** Sent with every request; the host's network layer then leaves repeating to us. */
const OPTIONS = { 'X-Jol-Retry-After-Takeover': 'false' };
const LIBRARY_SEARCH = 'contents/actions/search/adapter';

/**
 * Gives the reply, through `transform` where there is one. A failure is an error whose message the user may
 * read. A server that fails to answer a GET is replaced by the static mirror, as far as that has a copy.
 */
export function sendChannelRequest<Result>(
  method: string,
  host: Host,
  path: string,
  bodyText: string | undefined,
  headers: Headers | undefined,
  transform: (reply: unknown) => Result,
): Promise<Result>;
export function sendChannelRequest(
  method: string,
  host: Host,
  path: string,
  bodyText?: string,
  headers?: Headers,
): Promise<unknown>;
export async function sendChannelRequest(
  givenMethod: string,
  host: Host,
  givenPath: string,
  bodyText?: string,
  headers?: Headers,
  transform: (reply: unknown) => unknown = (reply) => reply,
): Promise<unknown> {
  const body = bodyText ? cleanBody(bodyText) : undefined;
  const isSearch = givenPath.includes(LIBRARY_SEARCH) && isRecord(body);
  const method = isSearch ? 'GET' : givenMethod;
  const path = isSearch ? searchPath(givenPath, body) : givenPath;
  try {
    if (!host) throw new RequestError();
    const request = { method, address: `${host}${path}`, headers: { ...OPTIONS, ...headers }, body };
    const reply = await inSession(() => requestJson(request));
    DebugLog.log(`remoteData --> ${path}`);
    return transform(reply);
  } catch (error) {
    DebugLog.log(`remoteData --> 失败 ${path}`, String(error));
    const { code, data } = error instanceof RequestError ? error : new RequestError();
    if (host && /^5|^429$/.test(String(code))) {
      try {
        return transform(await requestStaticMirror({ method, host, path, headers }));
      } catch (reason) {
        DebugLog.log(`remoteData pathStatic--> 失败 ${path}`, String(reason));
      }
    }
    const message = isRecord(data) && data.message;
    throw new Error(typeof message === 'string' && message ? message : FAILED);
  }
}

/** What only the phone needs of a query stays on the phone. Text that is no JSON goes out as it is. */
function cleanBody(text: string): unknown {
  const body = readRecord(text);
  if (!body) return parse(text);
  const local = ['section_id', 'page_total', ...(Number(body.time_status) ? [] : ['time_status'])];
  return omit(body, local);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return text;
  }
}

/** The library's search takes the resource query in its address. */
function searchPath(path: string, query: ResourceQuery): string {
  const { page_no, page_size, sort_type, time_status, is_free, custom_tags, catalog, content_types } = query;
  const search = addQuery(path, {
    page_no,
    page_size,
    sort_type: sort_type || undefined,
    time_status: time_status || undefined,
    is_free,
    custom_tags: filterText(custom_tags),
    catalog: filterText(catalog),
  });
  const ofTypes = (content_types ?? []).reduce<string>(
    (longer, type) => addQueryParams(longer, 'content_types', type),
    search,
  );
  return addQueryParams(ofTypes, 'app_type', appType());
}

function filterText(filter?: CatalogFilter): string | undefined {
  return filter?.items && JSON.stringify(filter);
}
