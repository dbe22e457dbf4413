import { requestSigned } from '#/common/utils/requestSigned';
import { Request, RestClient, type RequestParameters } from '#/common/utils/restdao';
import { answerOf, asText } from '#/host/json';
import { getComponentConfig, getServiceConfig } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { BIZ_NAME } from './BIZ_NAME';
import {
  packageNameIn,
  readAppraisePage,
  readDownloadInfo,
  readFavStatus,
  readMarketRank,
  readMarketResource,
  readOpenPlatformApp,
  readProject,
  readUserActionInfo,
  type DownloadInfo,
  type FavStatus,
  type MarketRank,
  type MarketRankItem,
  type MarketResource,
  type OpenPlatformApp,
} from './records';

/* What the app market asks its services. The host tells where they are, anew for each request. */

const Api = {
  GET_PROJECT: '/v3/projects?market_type=1',
  APP_DETAIL: '/v2/resources/${resource_id}?market_id=${market_id}',
  APP_DETAIL_NOTIFY_SERVER: '/v2/view/incr/users/resources?market_type=1&market_id=${market_id}',
  DOWNLAOD: '/v2/resources/${resource_id}/download?market_id=${market_id}',
  RANK: '/v1/ranks/resources',
  OPEN_APP_DETAIL: '/v1/apps/${app_id}',
  COMMENTS:
    '/v1/contents?biz_id=${biz_id}&object_id=${object_id}&has_pic=0&quality=0&page_num=${page_num}&page_size=${page_size}',
  USER_ACTION_INFO: '/v5.0/gateway/mobile/users/userdata?commodity_id=${commodity_id}',
  ADD_COMMENT: '/v5.0/gateway/web/resource/commodities/${commodity_id}/comments',
  COLLECTION_STATUS: '/v1/sources',
};

const client = new RestClient();

interface RequestParts {
  slots?: RequestParameters;
  body?: unknown;
  headers?: Readonly<Record<string, string>>;
}

async function callMarketApi(
  hostKey: string,
  method: 'GET' | 'POST',
  path: string,
  { slots, body, headers }: RequestParts = {},
): Promise<unknown> {
  const { [hostKey]: host = '' } = await getServiceConfig(BIZ_NAME, hostKey);
  return client.fetch(new Request(method, host + path, slots, body, headers));
}

/** Under this id the comments on apps are kept. */
export async function getBizId(): Promise<{ bizId?: string }> {
  const config = await getComponentConfig(BIZ_NAME);
  return { bizId: asText(config?.biz_id) };
}

export async function getDefaultMarketId(): Promise<string> {
  const project = readProject(await callMarketApi('app_market_host', 'GET', Api.GET_PROJECT));
  if (!project) throw new Error('There is no default market');
  return project.market_vo.id;
}

/** Gives what makes an address of a picture's path. The pictures lie in a folder that the host names. */
async function getPictures() {
  const { pic_ref_path = '' } = await getServiceConfig(BIZ_NAME, 'pic_ref_path');
  // Either the folder or what follows it has the "/" between them.
  return (path = '') => path.replace(/\$\{ref-path\}\/?/, () => `${pic_ref_path}/`);
}

/** The addresses of an app's pictures. */
export interface AppPictures {
  icon: string;
  screenshots?: readonly string[];
}

export interface MarketApp extends MarketResource, AppPictures {
  pkgName?: string;
}

const readApp = answerOf<MarketResource, MarketResource>(readMarketResource, {});

export async function fetchApp(resource_id: string, marketId: Promise<string>): Promise<MarketApp> {
  const slots = { resource_id, market_id: await marketId };
  const app = readApp(await callMarketApi('app_market_host', 'GET', Api.APP_DETAIL, { slots }));
  const addressOf = await getPictures();
  const { cover, preview } = app.resource ?? {};
  const pkgName = packageNameIn(app.info);
  return { ...app, pkgName, icon: addressOf(cover), screenshots: preview?.map(addressOf) };
}

/** Counts that an app's page was seen. */
export async function getAppDetailNotifyToServer(resourceId: string, market_id: string): Promise<void> {
  await callMarketApi('app_market_host', 'POST', Api.APP_DETAIL_NOTIFY_SERVER, {
    slots: { market_id },
    body: [resourceId],
  });
}

const readDownload = answerOf<DownloadInfo, DownloadInfo>(readDownloadInfo, {});

/** Where the app's package is. */
export async function fetchDownloadInfo(resource_id: string, marketId?: Promise<string>) {
  const slots = { resource_id, market_id: await marketId };
  return readDownload(await callMarketApi('app_market_host', 'GET', Api.DOWNLAOD, { slots }));
}

/** What apps are ranked by. */
export type RankType = 'appraise_score' | 'views' | 'news';

export interface RankedApp extends MarketRankItem, Pick<AppPictures, 'icon'> {
  pkgName?: string;
}

const readRank = answerOf<MarketRank, MarketRank>(readMarketRank, {});

/** The first apps among those for this phone. */
export async function fetchRank(rank_type: RankType): Promise<{ items: readonly RankedApp[] }> {
  const body = {
    page_no: 0,
    page_size: 8,
    market_type: 1,
    rank_type,
    rank_cycle: 'total',
    codes: [platformCode()],
  };
  const { items = [] } = readRank(await callMarketApi('app_market_host', 'POST', Api.RANK, { body }));
  const addressOf = await getPictures();
  return {
    items: items.map((app) => ({
      ...app,
      pkgName: packageNameIn(app.extras),
      icon: addressOf(app.resource?.cover),
    })),
  };
}

/** Which apps run on this phone, as the services have it. */
export const platformCode = () => (isIOS() ? 'PL002000000' : 'PL001000000');

const readOpenApp = answerOf<OpenPlatformApp, OpenPlatformApp>(readOpenPlatformApp, {});

export async function fetchOpenApp(app_id: string): Promise<OpenPlatformApp & AppPictures> {
  const slots = { app_id };
  const app = readOpenApp(await callMarketApi('open_platform_host', 'GET', Api.OPEN_APP_DETAIL, { slots }));
  const addressOf = await getPictures();
  return { ...app, icon: addressOf(app.icon_url), screenshots: app.screenshot_urls?.map(addressOf) };
}

const readComments = answerOf(readAppraisePage, {});

/** Pages count from 1. */
export async function fetchComments(biz_id = '', object_id: string, page_num: number, page_size: number) {
  const slots = { biz_id, object_id, page_num, page_size };
  return readComments(await callMarketApi('appraise_gateway_host', 'GET', Api.COMMENTS, { slots }));
}

const readActions = answerOf(readUserActionInfo, {});

/** What the user has done with an app so far. */
export async function fetchUserActionInfo(tenantId: string, commodity_id: string) {
  const parts = { slots: { commodity_id }, headers: { 'tenant-id': tenantId } };
  return readActions(await callMarketApi('host', 'GET', Api.USER_ACTION_INFO, parts));
}

export async function addComment(tenantId: string, commodity_id: string, score: number, content: string) {
  await callMarketApi('host', 'POST', Api.ADD_COMMENT, {
    slots: { commodity_id },
    body: { score, content },
    headers: { 'tenant-id': tenantId },
  });
}

const readStatus = answerOf<FavStatus, FavStatus>(readFavStatus, {});

/** Whether the user has the app among the favourites. */
export async function getCollectionStatus(appId: string) {
  const { collection = '' } = await getServiceConfig(BIZ_NAME, 'collection');
  const address = collection + Api.COLLECTION_STATUS;
  const body = [{ source_type: 'e-application', source_id: appId }];
  return readStatus(await requestSigned({ method: 'POST', address, body }));
}
