import md5 from 'blueimp-md5';
import { DebugLog } from '#/common/utils/DebugLog';
import { requestJson } from '#/common/utils/requestJson';
import { nativeModule } from '#/host/nativeModules';
import { isIOS } from '#/host/platform';
import { Api } from './Api';

/*
 * A file server that the host may name: it holds copies of what some GET requests answered, and stands in when
 * the service itself fails. The name of a copy follows from the request; whoever writes the copies follows the
 * same rules.
 */

/** What names a gateway in a base address, and its folder on the mirror. */
const GATEWAYS = [
  ['elearning-channel-gateway', 'elearning_channel_gateway'],
  ['elearning-library-gateway', 'elearning_library_gateway'],
] as const;

/** Requests without a copy: each path holds all the texts of one line. */
const WITHOUT_COPY = [
  [Api.GET_CHANNELS_QZR],
  [Api.GET_USER_LIMITS],
  [Api.GET_CHANNELS_MESSAGES],
  [Api.GET_RESOURCE_POOL_RESOURCES],
  [Api.GET_RESOURCE_POOL_TAGS],
  ['/v1/recommends/rules/'],
  ['/v1/rules/', '/resources'],
  ['/v1/app/channels/', '/resources'],
  ['/v1/app/channels/', '/tags/tree'],
];

interface MirroredRequest {
  method: string;
  host: string;
  path: string;
  headers?: Readonly<Record<string, string>>;
}

/** Gives the copy of what the request would have answered; rejects where there is none. */
export async function requestStaticMirror({
  method,
  host,
  path,
  headers,
}: MirroredRequest): Promise<unknown> {
  const failOver = nativeModule('FailOverModule');
  const gateway = GATEWAYS.find(([name]) => host.includes(name))?.[1];
  const hasCopy = !WITHOUT_COPY.some((texts) => texts.every((text) => path.includes(text)));
  if (!failOver || method !== 'GET' || !gateway || !hasCopy)
    throw new Error('The mirror does not serve this');

  const { hostFailOver, appId, bizType, language, directoryCount } = await failOver.getFailOveParam();
  if (!hostFailOver) throw new Error('There is no mirror');
  const name = md5(canonicalStaticPath(path));
  const directory = Number(directoryCount) ? Math.abs(stringHash32(name)) % Number(directoryCount) : 0;
  const folders = [hostFailOver, `api-static-${gateway}`, appId, bizType, language].filter(Boolean);
  const address = `${folders.join('/')}/${directory}/${name}.json`;
  DebugLog.log('remoteData pathStatic-->', address);

  // A copy is JSON text inside a JSON text. The phone's module hands the file over unread.
  const copy = isIOS()
    ? (JSON.parse(await failOver.getHttpStingContent(address)) as unknown)
    : await requestJson({ method, address, headers });
  return JSON.parse(String(copy)) as unknown;
}

/**
 * The request's path with its query in alphabetical order. Of a key that comes several times the last value
 * counts, and escapes are undone sign by sign, without joining what belongs to one letter.
 */
export function canonicalStaticPath(path: string): string {
  const [pathWithoutQuery = '', query] = path.split('?');
  if (!query) return pathWithoutQuery;
  const pairs = sortedQueryPairs(query).map(
    ([key, value]) => `${key}=${ESCAPED.has(key) ? encodeURIComponent(value) : value}`,
  );
  return `${pathWithoutQuery}?${pairs.join('&')}`;
}

const ESCAPED = new Set(['catalog', 'custom_tags']);

function sortedQueryPairs(query: string): [key: string, value: string][] {
  const pairs = new Map(
    query.split('&').map((pair) => {
      const [key = '', value = ''] = pair.split('=');
      return [key, unescapeSigns(value)];
    }),
  );
  return [...pairs].sort(([one], [other]) => one.localeCompare(other));
}

function unescapeSigns(text: string): string {
  return text.replace(/%u([0-9a-f]{4})|%([0-9a-f]{2})/gi, (_, four?: string, two?: string) =>
    String.fromCharCode(parseInt(four ?? two ?? '', 16)),
  );
}

/** The copies are spread over their directories by this number. */
export function stringHash32(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  return hash;
}
