import type { Word } from '../translate';

/*
 * How the sample services shall misbehave. The wish travels in a cookie, so it holds for this browser alone
 * and for every request of every frame.
 */

export const FAULTS = {
  none: '正常',
  late: '很慢',
  error: '答 500',
  unreachable: '不可达',
} as const satisfies Record<string, Word>;

export interface Fault {
  kind: keyof typeof FAULTS;
  /** Only requests whose address holds this text; all when empty. */
  where: string;
}

const COOKIE = 'fault';

export function setFault({ kind, where }: Fault) {
  document.cookie = `${COOKIE}=${kind}:${encodeURIComponent(where)}; path=/; SameSite=Strict`;
}

export function readFault(cookies = ''): Fault {
  const [, kind, where = ''] = new RegExp(`(?:^|; )${COOKIE}=([a-z]+):([^;]*)`).exec(cookies) ?? [];
  return {
    kind: kind && kind in FAULTS ? (kind as Fault['kind']) : 'none',
    where: decodeURIComponent(where),
  };
}
