import type { PageRequest } from './contract';

/** The request that opened this page; a host may still change it while the page is open. */
export function pageUri(): PageRequest {
  return globalThis.qzHost.PageUri;
}

export function pageParams(): Readonly<Record<string, string | undefined>> {
  return pageUri()._jol_page_param ?? {};
}
