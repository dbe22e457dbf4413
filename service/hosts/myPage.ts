import type { Routes } from '../router';
import { HOMES, HOMES_OF_GROUP } from '../samples/newsHomes';
import { userOf } from './userOf';

/** Which news homes the user's organisation has. */
export const myPageService: Routes = {
  'GET /views/filter/custom-news-page-tab': (request) => {
    const { organisation } = userOf(request);
    const scopes = HOMES_OF_GROUP.includes(organisation.id) ? HOMES_OF_GROUP : [organisation.id];
    return {
      items: scopes.map((scope_id) => ({
        title: HOMES[scope_id]?.title,
        scope_id,
        scope_type: '1',
        bizContextId: `context-${scope_id}`,
      })),
    };
  },
};
