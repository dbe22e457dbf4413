import pick from 'lodash/pick';
import { useLayoutEffect, useMemo, useState } from 'react';
import { whoIsThere } from '#/host/user';
import { SECTION_TYPE_QZR } from '../constants/Constants';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { readTagChoice, type TagChoice } from '../filters/tagChoice';
import { isStillThere } from '../isStillThere';
import { lookOf } from '../readPageParams';
import type { Section } from '../records';
import { canReadMoreRecommend, growingRecommendations } from '../sections/growingRecommendations';
import { listedResources } from '../sections/rowsOf';
import { ActionTypes } from '../store/ActionTypes';
import { usePageDispatch, usePageSelector } from '../store/configureStore';
import { LoadState, type LoadStateValue } from '../store/LoadState';
import { isOfWeek } from '../store/narrowToWeek';
import { CACHED, nextRequest } from '../store/PageAction';
import { recommendCourses } from '../store/recommendActions';
import { resourceKind } from '../store/resourceList';
import { resources as loadResources, type ResourcesRequest } from '../store/resourcesActions';
import { sections as loadSections, sectionsCache } from '../store/sectionsActions';
import { isSameSearch, unlessGone } from '../store/shapeQuery';
import type { ChannelPageProps } from './ChannelPageProps';
import type { Page } from './Page';
import { cacheSuffix, firstQuery, settledQuery } from './pageQuery';

const { UNDEFINED, LOADING, LOAD_SUCCESS, LOAD_FAIL } = LoadState;

/** More pages of resources than this, asked for at once, would hold up the service. */
const MOST_PAGES = 20;

interface Choice {
  wanted: ResourceQuery;
  /** The tags that were chosen on this page. */
  tags?: ResourceQuery;
  /** What was chosen last on an X page, on this visit or the one before. */
  last?: TagChoice;
  /** Who has chosen anything, once somebody has. */
  chooser?: Promise<string | undefined>;
}

/** What the services tell of the page's channel or library, and the ways to load it anew, otherwise or further. */
export function usePageData(page: Page, last?: TagChoice) {
  const { sections, sectionsLoadState } = usePageSelector((state) => state.sections);
  const { resources, resourcesLoadState } = usePageSelector((state) => state.resources);
  const searchState = usePageSelector((state) => state.requests.search.state);
  const isCopy = usePageSelector((state) => state.requests.search.request === CACHED);
  // A first load, behind the copy, counts before it has brought anything.
  const lacksSections = usePageSelector(({ requests }) => requests.incomplete >= requests.sections);
  const tags = usePageSelector((state) => state.tags.tags);
  const dispatch = usePageDispatch();

  const [choice, setChoice] = useState<Choice>(() => ({ wanted: firstQuery(page, last), last }));
  const { wanted } = choice;
  const section = listSection(sections);
  const query = useMemo(
    () => (sections && section ? settledQuery(section, unlessGone(sections, wanted), tags) : wanted),
    [sections, section, wanted, tags],
  );

  const { isXUi, variant, channelItem, libraryId, communityId: bizType, host, chost, appKey } = page;
  const access = { host, chost, appKey, bizType, channelId: channelItem.id };
  const pageRequest = (query: ResourceQuery) => ({
    ...access,
    libraryId,
    query,
    cacheSuffix: cacheSuffix(query, page, section),
    simpleLibrary: lookOf(page) === 'v',
    weekFlag: isXUi,
  });

  const [firstRequest] = useState(() => ({ ...pageRequest(wanted), cacheFirst: true }));
  const [isComplete, setComplete] = useState(false);
  // Not in a later effect: the copy is often there before the page would be drawn without it.
  useLayoutEffect(() => {
    void dispatch(sectionsCache(firstRequest));
    void dispatch(loadSections(firstRequest)).then(() => setComplete(true));
  }, [dispatch, firstRequest]);

  const kind = section && resourceKind(section);
  // The library that a channel's own list names is only there for its schedule and its map.
  const contentId = kind === 'channel' ? undefined : (section?.setting?.data?.library_id ?? libraryId);
  const requestResources = (query: ResourceQuery, more?: Partial<ResourcesRequest>) => {
    if (!kind) return;
    void dispatch(
      loadResources({
        ...access,
        kind,
        query,
        contentId,
        weekFlag: isXUi && isOfWeek(section),
        ...more,
      }),
    );
  };

  const listState = listStateOf(searchState, sectionsLoadState, resources !== undefined);
  const list = useMemo(
    () => section && listedResources(section, listState, resources?.items ?? [], variant.hasColumns),
    [section, listState, resources, variant],
  );
  const { items = [], total = 0, isLast = true } = resources ?? {};
  const isReloading = sectionsLoadState === LOADING;
  const isLoading = resourcesLoadState === LOADING;
  const awaitsFresh = isCopy && sectionsLoadState !== LOAD_FAIL;
  const hasMore = !list?.isFull && !isLast;
  const shownPages = resources ? Math.min(resources.pageNo + 1, MOST_PAGES) : 1;
  return {
    sections,
    sectionsLoadState,
    lacksSections,
    /** All that the page has waited for at its start is there, or has failed. */
    isComplete,
    tags,
    /** The section whose resources the page lists. */
    section,
    /** The library that they are from. */
    contentId,
    /** What they are searched by. */
    query,
    /** The tags that the user has chosen, or else the one that the page has opened with. */
    chosenTags: choice.tags ?? { tag_ids: page.tagId ? [page.tagId] : [] },
    lastChoice: choice.last,
    list,
    total,
    hasMore,
    lastItem: items.at(-1),
    hasFailedMore: resourcesLoadState === LOAD_FAIL,
    isRefreshing: sections !== undefined && (isReloading || (searchState === LOADING && isLoading)),

    /** Loads all of the page anew, and for a new search where something is to change. */
    fetchSections: (change?: Partial<ResourceQuery>) => {
      const next = { ...wanted, ...change };
      if (change) setChoice({ ...choice, wanted: next, chooser: whoIsThere() });
      page.onRefreshChannel?.();
      void dispatch(loadSections(pageRequest(next)));
    },
    /**
     * Loads the page for another user, who keeps his place. What is one person's own goes at once, and so does a search,
     * unless it is his. `isNewest` tells whether nobody else has come meanwhile.
     */
    changeUser: async (isNewest: () => boolean) => {
      dispatch({ type: ActionTypes.CHANGE_USER, request: nextRequest() });
      const isHis = await isStillThere(await choice.chooser);
      const last = isXUi && !isHis ? await readTagChoice(page.libraryId || page.channelItem.id) : undefined;
      if (!isNewest()) return;
      const next = isHis ? wanted : firstQuery(page, last);
      const isSame = isSameSearch(next, wanted);
      if (isHis) setChoice((now) => ({ ...now, chooser: whoIsThere() }));
      if (!isSame) {
        dispatch({ type: ActionTypes.FORGET_RESOURCES });
        setChoice({ wanted: next, last });
      }
      void dispatch(loadSections({ ...pageRequest(next), resourcePages: isSame ? shownPages : 1 }));
    },
    /** Loads all of the page anew for whoever reads on, who keeps his place. */
    reload: () =>
      void dispatch(loadSections({ ...pageRequest(wanted), resourcePages: shownPages, shown: sections })),
    /** Searches for other resources. An X page shows no sign of that, but says when it finds nothing. */
    refreshResources: (change: Partial<ResourceQuery> = {}, toastWhenEmpty = false, last = choice.last) => {
      const next = { ...query, ...change };
      const tags = 'tag_ids' in change ? pick(change, 'tag_ids', 'catalog') : choice.tags;
      setChoice({ wanted: next, tags, last, chooser: whoIsThere() });
      const quietly = { quietFetch: true, cacheSuffix: cacheSuffix(next, page, section), toastWhenEmpty };
      requestResources(next, isXUi ? quietly : undefined);
    },
    /** Absent while something loads, and behind the copy of a first page: the fresh one replaces all resources. */
    loadMoreResources:
      hasMore && listState === LOAD_SUCCESS && !isReloading && !isLoading && !awaitsFresh
        ? () => requestResources(query, { next: true })
        : undefined,
  };
}

export type PageData = ReturnType<typeof usePageData>;

/** A mall keeps the lists beside it from loading. */
function listSection(sections: readonly Section[] = []): Section | undefined {
  return sections.some(({ type }) => type === SECTION_TYPE_QZR) ? undefined : sections.find(resourceKind);
}

/** How it goes with the resources. After a failed search those that are there, found by another, do not count. */
function listStateOf(search: LoadStateValue, sections: LoadStateValue, areThere: boolean): LoadStateValue {
  if (areThere && search !== LOAD_FAIL) return LOAD_SUCCESS;
  const hasFailed = search === LOAD_FAIL || (search === UNDEFINED && sections === LOAD_FAIL);
  return hasFailed && sections !== LOADING ? LOAD_FAIL : LOADING;
}

/** The recommendations that go on at the end of the page, while there are more to load. */
export function useMoreRecommended({ appKey, communityId: bizType }: ChannelPageProps) {
  const growing = usePageSelector(growingRecommendations);
  const isLoading = usePageSelector(
    ({ recommendcourse }) => recommendcourse.recommendCourseLoadState === LOADING,
  );
  const dispatch = usePageDispatch();
  if (!growing || !canReadMoreRecommend(growing)) return undefined;
  const { items, recommendRuleId: ruleId, pageNo, pagesize: pageSize } = growing;
  const load = () =>
    void dispatch(recommendCourses({ appKey, bizType, ruleId, pageNo: pageNo + 1, pageSize }));
  return { last: items.at(-1), load: isLoading ? undefined : load };
}
