import type { Routes } from '../router';

/** Where app packages lie. Some resources only know an address that tells the package's own. */
export const packages: Routes = {
  'GET /latest/:name': ({ params }) => ({ url: `/service/packages/${params.name}.apk` }),
};

/** Counts what was downloaded. */
export const downloads: Routes = {
  'GET /v5.0/gateway/mobile/download/info': () => ({}),
};
