import { addPathParams, addQuery } from '#/common/utils/requestPath';
import type { Id } from '#/common/utils/isSameId';
import { globalServiceAddress } from '#/host/configManager';
import { answerOf, asNumber, asText, isRecord } from '#/host/json';
import { getLanguageType } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { prepareCard } from '#/learningcard/prepareCard';
import { readResource } from '#/learningcard/records';
import { preparedAddress } from '#/learningcard/resourceAddress';
import type { TagNode } from '#/tag/records';
import * as Constants from './constants/Constants';
import { appType, type ResourceQuery } from './constants/ResourceQueryVo';
import {
  pageOf,
  readChannels,
  readMallTops,
  readMessages,
  readRulePage,
  readSections,
  readTagNode,
  readTagTree,
  type Channel,
  type ChannelMessage,
  type Page,
  type PreviewPage,
  type ResourceMallTop,
  type ResourcePage,
  type Section,
  type SectionData,
  type WindowItem,
} from './records';
import { Api } from './request/Api';
import { buildRequestHeaders, sendChannelRequest } from './request/sendChannelRequest';
import {
  getPreviewServiceConfig,
  getRecommendServiceConfig,
  getResmallServiceConfig,
} from './request/serviceAddresses';

/* What the channel asks its services. */

/** Where the channel's services are, and who asks them. */
export interface ServiceAccess {
  /** The channel service. */
  host?: string | null;
  /** The service of the content libraries. */
  chost?: string | null;
  appKey: string;
  bizType?: string;
}

type Asker = Pick<ServiceAccess, 'appKey' | 'bizType'>;

function ask<Answer>(
  method: string,
  host: string | null | undefined,
  path: string,
  { appKey, bizType }: Asker,
  read: (answer: unknown) => Answer,
  body?: unknown,
): Promise<Answer> {
  const headers = buildRequestHeaders(appKey, bizType);
  return sendChannelRequest(method, host, path, JSON.stringify(body), headers, read);
}

export interface ChannelsRequest extends ServiceAccess {
  /** As it stands in the page address, where it is escaped already. */
  roleTag: string;
  /** Leaves out the channels that are switched off. */
  onlyEnabled: boolean;
}

export async function requestChannels({ roleTag, onlyEnabled, ...access }: ChannelsRequest) {
  const language = await getLanguageType();
  const query = [
    roleTag && `role_tag=${roleTag}`,
    language && `language=${language === 'en' ? 'en-US' : language}`,
  ].filter(Boolean);
  const path = query.length > 0 ? `${Api.GET_CHANNELS}?${query.join('&')}` : Api.GET_CHANNELS;
  return ask('GET', access.host, path, access, onlyEnabled ? filterEnabledChannels : filterMobileChannels);
}

const readChannelList = answerOf(readChannels, []);

export const filterMobileChannels = (reply: unknown): readonly Channel[] =>
  readChannelList(reply).filter(({ mobile_enabled }) => mobile_enabled);

export const filterEnabledChannels = (reply: unknown) =>
  filterMobileChannels(reply).filter(({ status }) => status === 1);

/** The blocks of a channel's page. */
export async function requestSections(pageId: Id, access: ServiceAccess): Promise<readonly Section[]> {
  const path = addPathParams(Api.GET_CHANNEL_SECTIONS, '{channel_id}', pageId);
  const query = { app_type: appType(), platform: isIOS() ? 'Ios' : 'Android' };
  const read = answerOf(readSections, []);
  return (await ask('GET', access.host, addQuery(path, query), access, read)).map(prepare);
}

/** Other sections route their items by type. */
const WITH_PAGES: readonly number[] = [
  Constants.SECTION_TYPE_BANNER,
  Constants.SECTION_TYPE_BANNER_NEW,
  Constants.SECTION_TYPE_NAVI_ICON,
  Constants.SECTION_TYPE_NAVI_ICON_NEW,
  Constants.SECTION_TYPE_WINDOW,
  Constants.SECTION_TYPE_WINDOW_NEW,
];

/** Finds the pages that its banners, icons and cards open. */
function prepare(section: Section): Section {
  if (!WITH_PAGES.includes(section.type)) return section;
  const { section_data_list, window_data_list } = section;
  return {
    ...section,
    section_data_list: section_data_list?.map(withAddress),
    window_data_list: window_data_list?.map(withAddress),
  };
}

/** Adds the page that a tap on the item opens. */
function withAddress<Item extends object>(item: Item) {
  return { ...item, catMobileUrl: preparedAddress(readResource(item)) };
}

/** The lists of resources: a channel's own, those of all channels, and that of a content library. */
export type ResourceKind = 'channel' | 'pool' | 'library';

const TAGS_PATH = {
  channel: Api.GET_CHANNEL_TAGS,
  pool: Api.GET_RESOURCE_POOL_TAGS,
  library: Api.GET_CHANNEL_CONTENT_CATALOGS,
};
const RESOURCES_PATH = {
  channel: Api.GET_CHANNEL_RESOURCES,
  pool: Api.GET_RESOURCE_POOL_RESOURCES,
  library: Api.GET_CHANNEL_CONTENT,
};

/** The service of a list, and its path there. `id` is that of the channel or library. */
function placeOf(
  kind: ResourceKind,
  paths: Readonly<Record<ResourceKind, string>>,
  id: Id,
  { host, chost }: ServiceAccess,
) {
  return kind === 'library'
    ? ([chost, addPathParams(paths.library, '{library_id}', id)] as const)
    : ([host, addPathParams(paths[kind], '{channel_id}', id)] as const);
}

/** The tags by which a list can be filtered, if there are any. */
export function requestTags(kind: ResourceKind, id: Id, access: ServiceAccess): Promise<TagNode | undefined> {
  return ask('GET', ...placeOf(kind, TAGS_PATH, id, access), access, readTags);
}

export function requestResources(
  kind: ResourceKind,
  id: Id,
  query: ResourceQuery,
  access: ServiceAccess,
): Promise<ResourcePage> {
  return ask('POST', ...placeOf(kind, RESOURCES_PATH, id, access), access, readResources, query);
}

const readTags = answerOf(readTagTree, undefined);
const readResources = answerOf(pageOf(prepareCard), { items: [] });

/** Loads the next level of a tag tree: the tag with its children, or an empty record. */
export async function geteTagChildren(tagId: Id): Promise<Partial<TagNode>> {
  const path = addPathParams(Api.GET_CHANNEL_CONTENT_CATALOGS_CHILDREN, '{tag_id}', tagId);
  return readTagNode(await sendChannelRequest('GET', globalServiceAddress('econtent_host'), path)) ?? {};
}

/** A page of what a rule chooses. */
export interface RulePage extends Asker {
  ruleId: Id;
  pageNo: number;
  pageSize: number;
}

function requestRule(host: string | undefined, api: string, page: RulePage): Promise<Page<WindowItem>> {
  const { ruleId, pageNo, pageSize } = page;
  const path = addPathParams(`${api}?page_size=${pageSize}&page_no=${pageNo}`, '{rule_id}', ruleId);
  return ask('GET', host, path, page, answerOf(readRulePage, { items: [] }));
}

/** The resources that a rule recommends. */
export async function requestRecommended(page: RulePage): Promise<Page<WindowItem>> {
  const loaded = await requestRule(await getRecommendServiceConfig(), Api.GET_RECOMMEND_COURSES, page);
  return { ...loaded, items: loaded.items.map(withAddress) };
}

/** The coming resources that a rule announces. */
export async function requestPreviews(page: RulePage): Promise<PreviewPage> {
  return requestRule(await getPreviewServiceConfig(), Api.GET_PREVIEW_COURSES, page);
}

/** `types` are `MESSAGE_TYPE_…`. */
export function requestMessages(
  access: ServiceAccess,
  types: readonly number[],
): Promise<readonly ChannelMessage[]> {
  return ask('POST', access.host, Api.GET_CHANNELS_MESSAGES, access, answerOf(readMessages, []), types);
}

/** The best of each type of resources on a market. */
export async function requestMallTops(
  { market_bind_id, resource_types = [] }: SectionData,
  access: Asker,
): Promise<readonly ResourceMallTop[]> {
  const wanted = {
    codes: resource_types.map(({ code }) => code),
    includes: ['commodity', 'counts'],
    market_id: market_bind_id,
    page_size: 2,
  };
  const host = await getResmallServiceConfig();
  return ask('POST', host, Api.GET_CHANNELS_QZR, access, answerOf(readMallTops, []), wanted);
}

export interface UserLimit {
  is_allow?: boolean;
  error_msg?: string;
  /** How long the verdict holds. */
  expire_seconds?: number;
}

/** Asks whether the service lets the user open a component now, or is too busy. */
export async function getelimit(componentId: string): Promise<UserLimit> {
  const body = JSON.stringify({ entrance: componentId, type: 1 });
  const host = globalServiceAddress('limit_host');
  const reply = await sendChannelRequest('POST', host, Api.GET_USER_LIMITS, body);
  if (!isRecord(reply)) return {};
  return {
    is_allow: Boolean(reply.is_allow),
    error_msg: asText(reply.error_msg),
    expire_seconds: asNumber(reply.expire_seconds),
  };
}
