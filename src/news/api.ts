import { addQuery, type Query } from '#/common/utils/requestPath';
import { requestSigned } from '#/common/utils/requestSigned';
import { getServiceAddress } from '#/host/kitestack';
import { getCurrentUser } from '#/host/user';
import { COMPONENT_ID } from './constants/COMPONENT_ID';
import type { Scope } from './records';

/* How the news component asks its services. */

type HostKey = 'news_url' | 'interaction_url' | 'mypage_url' | 'cs_url';

/** The base address of a service, with a closing "/"; empty where there is none. */
export const serviceAddress = (hostKey: HostKey) => getServiceAddress(COMPONENT_ID, hostKey);

export interface Question {
  method?: 'GET' | 'POST' | 'DELETE';
  /** Below the base address. Values in it are put there by `addPathParams`. */
  path: string;
  query?: Query;
  /** Whose news it is about. It follows the query. */
  scope?: Scope;
  body?: unknown;
  bizContextId?: string;
}

/** Gives the JSON that a service answers, null where that is empty; rejects when anything goes wrong. */
export async function ask(
  hostKey: HostKey,
  { method = 'GET', path, query, scope = {}, body, bizContextId }: Question,
): Promise<unknown> {
  const { scopeId: scope_id, scopeType: scope_type } = scope;
  const address = addQuery((await serviceAddress(hostKey)) + path, { ...query, scope_id, scope_type });
  const headers = bizContextId ? { _jol_biz_context: bizContextId } : undefined;
  return requestSigned({ method, address, headers, body }, true);
}

const EVERYBODY = '0';
const ORGANISATION = '1';

/** Whose news to ask for. Where a page does not say, it is the organisation of the user, and everybody for a guest. */
export async function getScopeIdAndType({ scopeId, scopeType }: Scope): Promise<Required<Scope>> {
  const id = scopeId || (await getCurrentUser()).org_id || EVERYBODY;
  return { scopeId: id, scopeType: scopeType || (id === EVERYBODY ? EVERYBODY : ORGANISATION) };
}
