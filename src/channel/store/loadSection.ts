import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { store } from '#/common/utils/storage';
import * as Constants from '../constants/Constants';
import { markDays } from '../markDays';
import type { Id, Section, TagNode } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { ActionTypes } from './ActionTypes';
import { getResmallServiceConfig } from './configActions';
import type { Delivery } from './createDelivery';
import { isSameId } from './isSameId';
import { LoadState } from './LoadState';
import { requestMessages } from './messagesActions';
import { narrowToWeek } from './narrowToWeek';
import type { PageAction } from './PageAction';
import { readMallTops, readResourcePage } from './readReplies';
import { readTagTree } from './readTagNode';
import { requestResources, requestTags, resourceKeys, type ResourceKind } from './resourceList';
import { requestPreviews, requestRecommended } from './ruleRequests';
import { activeRule, isNewCard, previewSize, recommendSizes } from './sectionRule';
import type { SectionsRequest } from './SectionsRequest';
import { mergeSectionQuery, pickDefaultCatalog, tagIdsToCatalog } from './shapeQuery';

/* What fills the sections of each type. A failure never leaves here: it ends in what the page gets. */

export interface SectionLoad extends SectionsRequest {
  /** The channel, or the library that the page shows in place of one. */
  pageId: Id;
  /** The page lists resources, so it waits for them. */
  hasResourceList: boolean;
  /** Gives the copy of an answer, where it may stand in for one. */
  readCopy: (key: string) => Promise<unknown>;
  dispatch: Dispatch<PageAction>;
  delivery: Delivery;
}

type Load = (section: Section, load: SectionLoad) => Promise<void>;

const loadResources =
  (kind: ResourceKind): Load =>
  async (section, load) => {
    const { pageId, delivery } = load;
    const { data = {}, display = {} } = section.setting ?? {};
    const id = kind === 'library' ? data.library_id : pageId;
    if (!id) return delivery.addResources({ items: [], total: 0 });

    const keys = resourceKeys(kind, pageId, load.cacheSuffix);
    let query = tagIdsToCatalog(mergeSectionQuery(section, load.query));
    let tags: TagNode | undefined;
    if (display.is_tag_show || display.is_catalog_show) {
      try {
        tags = await requestTags(kind, id, load);
        query = pickDefaultCatalog(query, tags, display.is_title_show ? 1 : 2);
        if (tags) void store(keys.tags, tags);
      } catch (error) {
        DebugLog.log('error--> tags', String(error));
        tags = readTagTree(await load.readCopy(keys.tags));
        if (!tags) return delivery.fail();
      }
    }
    if (load.weekFlag && kind === 'library' && display.is_title_show && display.column_num === 6) {
      query = await narrowToWeek(query, true);
    }
    try {
      const resources = await requestResources(kind, id, query, load);
      delivery.addResources(resources, tags);
      void store(keys.resources, resources);
    } catch (error) {
      DebugLog.log('error-->resources', String(error));
      const cached = readResourcePage(await load.readCopy(keys.resources));
      if (cached) delivery.addResources(cached, tags);
      else delivery.fail();
    }
  };

const loadRecommended: Load = async (section, load) => {
  if (section.setting?.data?.data_type !== Constants.DATA_TYPE_RULE) return;
  const ruleId = activeRule(section);
  if (!ruleId) {
    const recommendCourseLoadState = LoadState.LOAD_SUCCESS;
    const type = ActionTypes.RECEIVE_RECOMMEND_COURSES;
    load.dispatch({ type, recommendCourseLoadState, recommendCourses: null });
    return;
  }
  const { pagesize, total_display_num } = recommendSizes(section);
  try {
    const page = await requestRecommended({ ...load, ruleId, pageNo: 0, pageSize: pagesize });
    const setting = { ...section.setting, total_display_num };
    const recommendData = {
      items: [],
      ...page,
      recommendRuleId: ruleId,
      pagesize,
      sectionId: section.id,
      title: setting.data?.title,
      setting,
      pageNo: 0,
      isNewRecommend: isNewCard(section),
    };
    load.delivery.add(section, { recommendData, setting }, { recommendCourses: recommendData });
  } catch (error) {
    DebugLog.log('error-->recommend', String(error));
  }
};

const loadPreviews: Load = async (section, load) => {
  const ruleId = activeRule(section);
  if (!ruleId) return;
  const pageSize = previewSize(section.setting?.display);
  try {
    const page = await requestPreviews({ ...load, ruleId, pageNo: 0, pageSize });
    if (page) load.delivery.add(section, { previewData: { ...page, items: markDays(page.items) } });
  } catch (error) {
    DebugLog.log('error-->preview', String(error));
    if (!load.hasResourceList) load.delivery.fail();
  }
};

const loadMessages: Load = async (section, load) => {
  const types = section.setting?.data?.items?.map(({ message_type }) => message_type) ?? [];
  if (types.length === 0) return;
  try {
    const channelMessage = await requestMessages(load, types);
    if (channelMessage) load.delivery.add(section, {}, { channelMessage });
  } catch (error) {
    DebugLog.log('error-->recommend', String(error));
  }
};

const loadMallTops: Load = async (section, { appKey, bizType, pageId, delivery }) => {
  const { market_bind_id, resource_types = [] } = section.setting?.data ?? { market_bind_id: -1 };
  if (isSameId(market_bind_id, 1) || isSameId(market_bind_id, -1)) return;
  const body = {
    codes: resource_types.map(({ code }) => code),
    includes: ['commodity', 'counts'],
    market_id: market_bind_id,
    page_size: 2,
  };
  const headers = buildRequestHeaders(appKey, bizType);
  try {
    const host = await getResmallServiceConfig();
    const reply = await sendChannelRequest('POST', host, Api.GET_CHANNELS_QZR, JSON.stringify(body), headers);
    const resmallData = readMallTops(reply);
    if (!resmallData) return;
    delivery.add(section, { resmallData });
    void store(mallKey(pageId), resmallData);
  } catch (error) {
    DebugLog.log('error-->resmall', String(error));
    delivery.fail();
  }
};

/** The name of the copy of what a page's mall shows. */
export const mallKey = (pageId: Id) => `${Api.GET_CHANNELS_QZR}${pageId}`;

const LOADS: Partial<Record<number, Load>> = {
  [Constants.SECTION_TYPE_CHANNEL_RESOURCE]: loadResources('channel'),
  [Constants.SECTION_TYPE_ALL_RESOURCE]: loadResources('pool'),
  [Constants.SECTION_TYPE_CONTENT_LIBRARY]: loadResources('library'),
  [Constants.SECTION_TYPE_WINDOW]: loadRecommended,
  [Constants.SECTION_TYPE_WINDOW_NEW]: loadRecommended,
  [Constants.SECTION_TYPE_RECOMMEND_COURSE]: loadRecommended,
  [Constants.SECTION_TYPE_PREVIEW]: loadPreviews,
  [Constants.SECTION_TYPE_MESSAGE]: loadMessages,
  [Constants.SECTION_TYPE_QZR]: loadMallTops,
};

/** Loads what the section needs beside what came with it; many need nothing. */
export async function loadSection(section: Section, load: SectionLoad): Promise<void> {
  await LOADS[section.type]?.(section, load);
}
