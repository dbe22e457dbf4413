import partition from 'lodash/partition';
import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { requestSections } from '../api';
import * as Constants from '../constants/Constants';
import { SORT_TYPE_RECOMMEND, TIME_STATUS_ING, type ResourceQuery } from '../constants/ResourceQueryVo';
import { readMallTops, readResourcePage, readSections, readTagTree, type Section } from '../records';
import { ActionTypes } from './ActionTypes';
import { CacheTag, keepCopy, readCopy } from './cache';
import type { ChannelPageState } from './channelPage';
import { createDelivery, type Delivery } from './createDelivery';
import { loadSection, mallKey, type Copies, type SectionLoad } from './loadSection';
import { LoadState } from './LoadState';
import { CACHED, nextRequest, type PageAction } from './PageAction';
import { resourceKeys, resourceKind } from './resourceList';
import type { SectionsCopy, SectionsRequest } from './SectionsRequest';
import { unlessGone } from './shapeQuery';

/*
 * The sections of a channel page with the data of each: at first the copy of the last visit, then what the services
 * answer, part by part as it arrives.
 */

type SectionsAction = (dispatch: Dispatch<PageAction>, getState: () => ChannelPageState) => Promise<void>;

const pageIdOf = ({ channelId, libraryId = '' }: SectionsCopy) => channelId || libraryId;
const sectionsKey = (copy: SectionsCopy) => `${CacheTag.CHANNEL_SECTIONS}${pageIdOf(copy)}`;

const loading = (request: number, query?: ResourceQuery): PageAction => ({
  type: ActionTypes.FETCH_SECTIONS,
  request,
  query,
  sectionsLoadState: LoadState.LOADING,
});

export function sections(request: SectionsRequest): SectionsAction {
  return async (dispatch, getState) => {
    const { query, cacheFirst, libraryId } = request;
    const asked = nextRequest();
    const delivery = createDelivery(dispatch, asked, query);
    // A newer load decides what the page shows, and which copies are kept of it.
    const isOvertaken = () => getState().requests.sections > asked;
    // What the page shows is better than its copy: when a reload fails, it stays, and the page can tell.
    const isReload = !cacheFirst && getState().sections.sections !== undefined;
    const copies: Copies = {
      readCopy: isReload ? () => Promise.resolve(undefined) : readCopy,
      storeCopy: (key, value) => {
        if (!isOvertaken()) void keepCopy(key, value);
      },
    };
    if (!cacheFirst) dispatch(loading(asked, query));

    const loaded = libraryId ? [librarySection(request)] : await fetchOrRecall(request, copies, delivery);
    if (!loaded) return delivery.fail();
    // The page would take nothing of what is still to load.
    if (isOvertaken()) return;
    await fill(loaded, {
      ...request,
      ...copies,
      query: unlessGone(loaded, query),
      pageId: pageIdOf(request),
      delivery,
    });
    delivery.finish();
  };
}

async function fetchOrRecall(request: SectionsRequest, { readCopy, storeCopy }: Copies, delivery: Delivery) {
  const key = sectionsKey(request);
  try {
    const sections = await requestSections(pageIdOf(request), request);
    storeCopy(key, sections);
    return sections;
  } catch (error) {
    DebugLog.log('error-->sections', String(error));
    delivery.miss();
    return readSections(await readCopy(key));
  }
}

/** Loads what the sections need beside what came with them. */
async function fill(sections: readonly Section[], load: Omit<SectionLoad, 'hasResourceList'>): Promise<void> {
  // A mall stands alone: beside it no other section is filled.
  const malls = sections.filter(({ type }) => type === Constants.SECTION_TYPE_QZR);
  const toFill = malls.length > 0 ? malls : withOneList(sections);
  const hasResourceList = toFill.some(resourceKind);
  load.delivery.begin(sections, hasResourceList);
  const start = (section: Section) => loadSection(section, { ...load, hasResourceList });
  // The page does not wait for messages.
  const [messages, awaited] = partition(toFill, ({ type }) => type === Constants.SECTION_TYPE_MESSAGE);
  messages.forEach((section) => void start(section));
  await Promise.all(awaited.map(start));
}

/**
 * Shows what the last visit has left, without any request, or that the page loads. The first answer of the services
 * replaces it.
 */
export function sectionsCache(copy: SectionsCopy): SectionsAction {
  return async (dispatch) => {
    const { libraryId, query } = copy;
    const delivery = createDelivery(dispatch, CACHED, query);
    const stored = libraryId ? [librarySection(copy)] : readSections(await readCopy(sectionsKey(copy)));
    // A library is nothing but its resources: it loads until they are there.
    if (!stored || libraryId) dispatch(loading(CACHED, query));
    if (!stored) return;
    delivery.begin(stored);
    await Promise.all(withOneList(stored).map((section) => replay(section, copy, delivery)));
    if (!libraryId) delivery.finish();
  };
}

/** A page lists resources for its first section that wants some. Any other such section shows the same ones. */
function withOneList(sections: readonly Section[]): readonly Section[] {
  const list = sections.find(resourceKind);
  return sections.filter((section) => section === list || !resourceKind(section));
}

async function replay(section: Section, copy: SectionsCopy, delivery: Delivery): Promise<void> {
  const pageId = pageIdOf(copy);
  const kind = resourceKind(section);
  if (kind) {
    const { is_tag_show, is_catalog_show } = section.setting?.display ?? {};
    const keys = resourceKeys(kind, pageId, copy.cacheSuffix);
    const [resources, tags] = await Promise.all([
      readCopy(keys.resources).then(readResourcePage),
      is_tag_show || is_catalog_show ? readCopy(keys.tags).then(readTagTree) : undefined,
    ]);
    if (resources) delivery.addResources(resources, tags);
  } else if (section.type === Constants.SECTION_TYPE_QZR) {
    const resmallData = readMallTops(await readCopy(mallKey(pageId)));
    if (resmallData?.length) delivery.add(section, { resmallData });
  }
}

/** Stands for the whole of a library that is shown by itself. */
function librarySection({ libraryId, simpleLibrary = false }: SectionsCopy): Section {
  return {
    type: Constants.SECTION_TYPE_CONTENT_LIBRARY,
    setting: {
      data: { title: '内容列表', content_types: [], catalogs_ids: [], library_id: libraryId, channel_id: '' },
      display: {
        is_title_show: false,
        is_catalog_show: !simpleLibrary,
        catalog_show_type: 2,
        is_sort_enabled: !simpleLibrary,
        order_type: SORT_TYPE_RECOMMEND,
        is_filter_enabled: !simpleLibrary,
        filter_type: TIME_STATUS_ING,
        column_num: 4,
        row_num: 4,
      },
    },
  };
}
