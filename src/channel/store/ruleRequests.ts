import { addPathParams } from '#/common/utils/requestPath';
import { answerOf } from '#/host/json';
import type { Id } from '#/common/utils/isSameId';
import { readRulePage, type Page, type PreviewPage, type WindowItem } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { getPreviewServiceConfig, getRecommendServiceConfig } from './configActions';
import type { ServiceAccess } from './ServiceAccess';
import { withAddresses } from './withAddresses';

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
): Promise<Page<WindowItem>> {
  const path = addPathParams(`${api}?page_size=${pageSize}&page_no=${pageNo}`, '{rule_id}', ruleId);
  const headers = buildRequestHeaders(appKey, bizType);
  return sendChannelRequest('GET', await hostOf(), path, undefined, headers, readAnswer);
}

const readAnswer = answerOf(readRulePage, { items: [] });

/** The resources that a rule recommends. */
export async function requestRecommended(page: RulePage): Promise<Page<WindowItem>> {
  const loaded = await requestRule(getRecommendServiceConfig, Api.GET_RECOMMEND_COURSES, page);
  return { ...loaded, items: withAddresses(loaded.items) };
}

/** The coming resources that a rule announces. */
export function requestPreviews(page: RulePage): Promise<PreviewPage> {
  return requestRule(getPreviewServiceConfig, Api.GET_PREVIEW_COURSES, page);
}
