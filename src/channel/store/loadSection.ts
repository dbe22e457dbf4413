import { DebugLog } from '#/common/utils/DebugLog';
import type { TagNode } from '#/tag/records';
import {
  requestMallTops,
  requestMessages,
  requestPreviews,
  requestRecommended,
  requestResources,
  requestTags,
  type ResourceKind,
} from '../api';
import * as Constants from '../constants/Constants';
import { markDays } from '../markDays';
import { readResourcePage, readTagTree, type Section } from '../records';
import { Api } from '../request/Api';
import type { Delivery } from './createDelivery';
import { isSameId, type Id } from '#/common/utils/isSameId';
import { isOfWeek, narrowToWeek } from './narrowToWeek';
import { resourceKeys } from './resourceList';
import { activeRule, isNewCard, previewSize, recommendSizes } from './sectionRule';
import type { SectionsRequest } from './SectionsRequest';
import { mergeSectionQuery, pickDefaultCatalog, tagIdsToCatalog } from './shapeQuery';
import { takePage } from './takePage';

/* What fills the sections of each type. A failure never leaves here: it ends in what the page gets. */

export interface Copies {
  /** Gives the copy of an answer, where it may stand in for one. */
  readCopy: (key: string) => Promise<unknown>;
  /** Keeps a copy, unless a newer load is there to do that. */
  storeCopy: (key: string, value: unknown) => void;
}

export interface SectionLoad extends SectionsRequest, Copies {
  /** The channel, or the library that the page shows in place of one. */
  pageId: Id;
  /** The page lists resources, so it waits for them. */
  hasResourceList: boolean;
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
        if (tags) load.storeCopy(keys.tags, tags);
      } catch (error) {
        tags = readTagTree(await load.readCopy(keys.tags));
        if (!tags) throw error;
        DebugLog.log('error--> tags', String(error));
        delivery.miss();
      }
      query = pickDefaultCatalog(query, tags, display.is_title_show ? 1 : 2);
    }
    if (load.weekFlag && kind === 'library' && isOfWeek(section)) {
      query = await narrowToWeek(query, true);
    }
    try {
      const pages = await Promise.all(
        Array.from({ length: load.resourcePages ?? 1 }, (_, page_no) =>
          requestResources(kind, id, { ...query, page_no }, load),
        ),
      );
      const items = pages.flatMap((page) => page.items);
      delivery.addResources({ ...pages[0], items, pageNo: pages.length - 1 }, tags);
      load.storeCopy(keys.resources, pages[0]);
    } catch (error) {
      const cached = readResourcePage(await load.readCopy(keys.resources));
      if (!cached) throw error;
      DebugLog.log('error-->resources', String(error));
      delivery.miss();
      delivery.addResources(cached, tags);
    }
  };

const loadRecommended: Load = async (section, load) => {
  if (section.setting?.data?.data_type !== Constants.DATA_TYPE_RULE) return;
  const ruleId = activeRule(section);
  if (!ruleId) return;
  // The page keeps what it has of this rule.
  const isShown = ({ id, recommendData }: Section) =>
    isSameId(id, section.id) && recommendData?.recommendRuleId === ruleId;
  if (load.shown?.some(isShown)) return;
  const { pagesize, total_display_num } = recommendSizes(section);
  const setting = { ...section.setting, total_display_num };
  const recommendData = {
    ...takePage(undefined, await requestRecommended({ ...load, ruleId, pageNo: 0, pageSize: pagesize })),
    recommendRuleId: ruleId,
    pagesize,
    sectionId: section.id,
    title: setting.data?.title,
    setting,
    isNewRecommend: isNewCard(section),
  };
  load.delivery.add(section, { recommendData, setting });
};

const loadPreviews: Load = async (section, load) => {
  const ruleId = activeRule(section);
  if (!ruleId) return;
  const pageSize = previewSize(section.setting?.display);
  const page = await requestPreviews({ ...load, ruleId, pageNo: 0, pageSize });
  load.delivery.add(section, { previewData: { ...page, items: markDays(page.items) } });
};

const loadMessages: Load = async (section, load) => {
  const types = section.setting?.data?.items?.map(({ message_type }) => message_type) ?? [];
  load.delivery.tellMessages(types.length > 0 ? await requestMessages(load, types) : []);
};

/** Sections without a market of their own name one of these. */
const NO_MARKET: readonly unknown[] = ['1', '-1'];

const loadMallTops: Load = async (section, load) => {
  const { data } = section.setting ?? {};
  if (!data || NO_MARKET.includes(String(data.market_bind_id))) return;
  const resmallData = await requestMallTops(data, load);
  load.delivery.add(section, { resmallData });
  load.storeCopy(mallKey(load.pageId), resmallData);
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

/** What a page can do without. */
const EXTRAS: readonly number[] = [
  Constants.SECTION_TYPE_WINDOW,
  Constants.SECTION_TYPE_WINDOW_NEW,
  Constants.SECTION_TYPE_RECOMMEND_COURSE,
  Constants.SECTION_TYPE_MESSAGE,
];

/** Loads what the section needs beside what came with it; many need nothing. */
export async function loadSection(section: Section, load: SectionLoad): Promise<void> {
  const { type } = section;
  try {
    await LOADS[type]?.(section, load);
  } catch (error) {
    DebugLog.log('error-->section', type, String(error));
    if (type === Constants.SECTION_TYPE_MESSAGE) load.delivery.tellMessages();
    const isExtra =
      EXTRAS.includes(type) || (type === Constants.SECTION_TYPE_PREVIEW && load.hasResourceList);
    if (isExtra) load.delivery.miss();
    else load.delivery.fail();
  }
}
