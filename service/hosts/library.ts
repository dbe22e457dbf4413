import { under } from '../router';
import { CATALOGUE, CATALOGUES, search } from '../samples/catalogue';

/* The service of the content libraries. */

const tag = (id: string, title: string, children: readonly object[] = []) => ({ id, title, children });

/** Tags with more below them than the tree of a channel shows. */
const DEEPER = [
  tag('math', '数学', [tag('algebra', '代数'), tag('geometry', '几何')]),
  tag('algebra', '代数', [tag('equations', '方程'), tag('functions', '函数')]),
];

export const libraryService = under('/elearning-library-gateway', {
  'GET /v1/catalogs/libraries/tags/tree/children': ({ query }) =>
    DEEPER.find(({ id }) => id === query.get('tag_id')) ?? null,
  'GET /v1/catalogs/libraries/:library': () => CATALOGUES,
  'GET /v1/libraries/:library/contents/actions/search/adapter': ({ query }) =>
    search(CATALOGUE.slice(0, 300), Object.fromEntries(query)),
});
