import partition from 'lodash/partition';
import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams, addQuery } from '#/common/utils/requestPath';
import { readStored, keep } from '#/common/utils/storage';
import { answerOf } from '#/host/json';
import { isIOS } from '#/host/platform';
import * as Constants from '../constants/Constants';
import {
  appType,
  SORT_TYPE_RECOMMEND,
  TIME_STATUS_ING,
  type ResourceQuery,
} from '../constants/ResourceQueryVo';
import { readMallTops, readResourcePage, readSections, type Section } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { ActionTypes } from './ActionTypes';
import { CacheTag } from './cache';
import type { ChannelPageState } from './channelPage';
import { createDelivery, type Delivery } from './createDelivery';
import { loadSection, mallKey, type SectionLoad } from './loadSection';
import { LoadState } from './LoadState';
import { CACHED, nextRequest, type PageAction } from './PageAction';
import { readTagTree } from './readTagNode';
import { resourceKeys, resourceKind } from './resourceList';
import type { SectionsCopy, SectionsRequest } from './SectionsRequest';
import { unlessGone } from './shapeQuery';
import { withAddresses } from './withAddresses';

/*
 * The sections of a channel page with the data of each: at first the copy of the last visit, then what the services
 * answer, part by part as it arrives.
 */

type SectionsAction = (dispatch: Dispatch<PageAction>, getState: () => ChannelPageState) => Promise<void>;

const pageIdOf = ({ channelId, libraryId = '' }: SectionsCopy) => channelId || libraryId;
const sectionsKey = (copy: SectionsCopy) => `${CacheTag.CHANNEL_SECTIONS}${pageIdOf(copy)}`;

export function sections(request: SectionsRequest): SectionsAction {
  return async (dispatch, getState) => {
    const { query } = request;
    const asked = nextRequest();
    const delivery = createDelivery(dispatch, asked, query);
    if (!request.cacheFirst) dispatch(loading(asked, query));
    // An answer can be faster than the storage. This is no newer than the copy, so it does not undo the answer.
    else void readStored(sectionsKey(request)).then((copy) => copy ?? dispatch(loading(CACHED, query)));

    // What the page shows is better than its copy: when a reload fails, it stays, and the page can tell.
    const isReload = !request.cacheFirst && getState().sections.sections !== undefined;
    const readCopy = isReload ? () => Promise.resolve(undefined) : readStored;
    // A newer load decides what the page shows, and which copies are kept of it.
    const isOvertaken = () => getState().requests.sections > asked;
    const storeCopy: SectionLoad['storeCopy'] = (key, value) => {
      if (!isOvertaken()) void keep(key, value);
    };
    const loaded = request.libraryId
      ? [librarySection(request)]
      : ((await requestSections(request, storeCopy)) ?? readSections(await readCopy(sectionsKey(request))));
    if (!loaded) return delivery.fail();
    // Whatever it brought, nobody would take it.
    if (isOvertaken()) return;

    // A mall stands alone: beside it no other section is filled.
    const malls = loaded.filter(({ type }) => type === Constants.SECTION_TYPE_QZR);
    const toFill = malls.length > 0 ? malls : withOneList(loaded);
    const hasResourceList = toFill.some(resourceKind);
    delivery.begin(loaded, hasResourceList);
    const copies = { readCopy, storeCopy };
    const load = {
      ...request,
      ...copies,
      query: unlessGone(loaded, query),
      pageId: pageIdOf(request),
      hasResourceList,
      delivery,
    };
    // The page does not wait for messages.
    const [messages, awaited] = partition(toFill, ({ type }) => type === Constants.SECTION_TYPE_MESSAGE);
    for (const section of messages) void loadSection(section, load);
    await Promise.all(awaited.map((section) => loadSection(section, load)));
    delivery.finish();
  };
}

const loading = (request: number, query: ResourceQuery): PageAction => ({
  type: ActionTypes.FETCH_SECTIONS,
  request,
  query,
  sectionsLoadState: LoadState.LOADING,
});

/** Shows what the last visit has left, without any request. The first answer of the services replaces it. */
export function sectionsCache(copy: SectionsCopy): SectionsAction {
  return async (dispatch) => {
    const delivery = createDelivery(dispatch, CACHED, copy.query);
    const stored = copy.libraryId
      ? [librarySection(copy)]
      : readSections(await readStored(sectionsKey(copy)));
    if (!stored) return;
    delivery.begin(stored);
    await Promise.all(withOneList(stored).map((section) => replay(section, copy, delivery)));
    // A library is nothing but its resources.
    if (!copy.libraryId) delivery.finish();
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
      readStored(keys.resources).then(readResourcePage),
      is_tag_show || is_catalog_show ? readStored(keys.tags).then(readTagTree) : undefined,
    ]);
    if (resources) delivery.addResources(resources, tags);
  } else if (section.type === Constants.SECTION_TYPE_QZR) {
    const resmallData = readMallTops(await readStored(mallKey(pageId)));
    if (resmallData?.length) delivery.add(section, { resmallData });
  }
}

async function requestSections(
  request: SectionsRequest,
  storeCopy: SectionLoad['storeCopy'],
): Promise<readonly Section[] | undefined> {
  const { host, appKey, bizType } = request;
  try {
    const path = addPathParams(Api.GET_CHANNEL_SECTIONS, '{channel_id}', pageIdOf(request));
    const sections = await sendChannelRequest(
      'GET',
      host,
      addQuery(path, { app_type: appType(), platform: isIOS() ? 'Ios' : 'Android' }),
      undefined,
      buildRequestHeaders(appKey, bizType),
      answerOf(readSections, []),
    );
    const prepared = sections.map(prepare);
    storeCopy(sectionsKey(request), prepared);
    return prepared;
  } catch (error) {
    DebugLog.log('error-->sections', String(error));
    return undefined;
  }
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
    section_data_list: section_data_list && withAddresses(section_data_list),
    window_data_list: window_data_list && withAddresses(window_data_list),
  };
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
