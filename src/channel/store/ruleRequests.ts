import { addPathParams } from '#/common/utils/requestPath';
import type { Id, PreviewPage, WindowItem } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { getPreviewServiceConfig, getRecommendServiceConfig } from './configActions';
import { addPages } from './prepareCards';
import { readRulePage } from './readReplies';
import type { ServiceAccess } from './ServiceAccess';

/* Pages of what rules choose. */

export interface RulePage extends Pick<ServiceAccess, 'appKey' | 'bizType'> {
  ruleId: Id;
  pageNo: number;
  pageSize: number;
}

async function requestRule(
  hostOf: () => Promise<string | undefined>,
  api: string,
  { appKey, bizType, ruleId, pageNo, pageSize }: RulePage,
): Promise<unknown> {
  const path = addPathParams(`${api}?page_size=${pageSize}&page_no=${pageNo}`, '{rule_id}', ruleId);
  return sendChannelRequest('GET', await hostOf(), path, undefined, buildRequestHeaders(appKey, bizType));
}

/** The resources that a rule recommends; nothing where the service has no answer. */
export async function requestRecommended(
  page: RulePage,
): Promise<{ items: readonly WindowItem[]; total?: number } | undefined> {
  const reply = readRulePage(await requestRule(getRecommendServiceConfig, Api.GET_RECOMMEND_COURSES, page));
  return reply && { ...reply, items: await addPages(reply.items) };
}

/** The coming resources that a rule announces; nothing where the service has no answer. */
export async function requestPreviews(page: RulePage): Promise<PreviewPage | undefined> {
  return readRulePage(await requestRule(getPreviewServiceConfig, Api.GET_PREVIEW_COURSES, page));
}
