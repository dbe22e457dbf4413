import type { PageRequest } from '../../src/host/contract';

/* Page addresses as the host understands them. */

export type Target =
  | { kind: 'component'; id: string; request: PageRequest }
  | { kind: 'web'; address: string }
  | { kind: 'refused' };

/** Parameter values stay as they stand in the address; each ends its name at its first "=". */
export function parseAddress(address: string): Target {
  const [, scheme, rest = ''] = /^([a-z]+):\/\/(.*)$/is.exec(address.trim()) ?? [];
  switch (scheme?.toLowerCase()) {
    case 'http':
    case 'https':
      return { kind: 'web', address: address.trim() };
    case 'cmp':
    case 'react': {
      const [path = '', ...query] = rest.split('?');
      const [id = '', ...page] = path.split('/');
      return {
        kind: 'component',
        id,
        request: {
          _jol_page_name: page.join('/'),
          _jol_page_param: parseQuery(query.join('?')),
          _jol_component_id: id,
        },
      };
    }
    default:
      return { kind: 'refused' };
  }
}

function parseQuery(query: string): Record<string, string> {
  const pairs = query
    .split('&')
    .filter(Boolean)
    .map((pair) => {
      const at = pair.indexOf('=');
      return at < 0 ? [pair, ''] : [pair.slice(0, at), pair.slice(at + 1)];
    });
  return Object.fromEntries(pairs) as Record<string, string>;
}
