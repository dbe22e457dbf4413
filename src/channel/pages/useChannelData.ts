import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ThunkDispatch } from 'redux-thunk';
import { SECTION_TYPE_QZR } from '../constants/Constants';
import { DEFAULT_VO, type ResourceQuery } from '../constants/ResourceQueryVo';
import type { ChannelPageState } from '../store/channelPage';
import { LoadState } from '../store/LoadState';
import { isOfWeek } from '../store/narrowToWeek';
import type { PageAction } from '../store/PageAction';
import { resourceKind } from '../store/resourceList';
import { resources as loadResources } from '../store/resourcesActions';
import { sections as loadSections, sectionsCache } from '../store/sectionsActions';
import { mergeSectionQuery } from '../store/shapeQuery';
import type { ChannelPageProps } from './ChannelPageProps';

/** All that the services tell of the page's channel or library, and how to get more or other resources. */
export function useChannelData(props: ChannelPageProps) {
  const { channelItem, libraryId, language, isXUi, isNewUi, onRefreshChannel } = props;
  const { sections, sectionsLoadState } = useSelector((state: ChannelPageState) => state.sections);
  const { resources, resourcesLoadState } = useSelector((state: ChannelPageState) => state.resources);
  const tags = useSelector((state: ChannelPageState) => state.tags.tags);
  const messages = useSelector((state: ChannelPageState) => state.channelmessage.channelMessage);
  const dispatch = useDispatch<ThunkDispatch<ChannelPageState, undefined, PageAction>>();
  const [query, setQuery] = useState(() => firstQuery(props));

  const { host, chost, appKey, communityId: bizType } = props;
  const access = { host, chost, appKey, bizType, channelId: channelItem.id, weekFlag: isXUi };
  const cacheSuffix = `${query.tag_ids?.length ? JSON.stringify(query.tag_ids) : ''}${language ?? ''}`;
  const page = { ...access, libraryId, cacheSuffix, simpleLibrary: isNewUi };

  const [firstPage] = useState({ ...page, query, cacheFirst: true });
  useEffect(() => {
    void dispatch(sectionsCache(firstPage));
    void dispatch(loadSections(firstPage));
  }, [dispatch, firstPage]);

  // Beside a mall no list is loaded.
  const hasMall = sections?.some(({ type }) => type === SECTION_TYPE_QZR);
  const list = hasMall ? undefined : sections?.find(resourceKind);
  const load = (changed: ResourceQuery) => {
    if (!list) return;
    const kind = resourceKind(list);
    const query = { ...mergeSectionQuery(list, changed), section_id: list.id, tag_ids_is_set: true };
    setQuery(query);
    const weekFlag = isXUi && isOfWeek(list);
    const mode = { isChannelMode: kind === 'channel', isContentMode: kind === 'library', weekFlag };
    const contentId = list.setting?.data?.library_id;
    void dispatch(loadResources({ ...access, ...mode, contentId, query }));
  };

  const isFirstPage = query.page_no === 0;
  const isRefreshing =
    sections !== undefined &&
    (sectionsLoadState === LoadState.LOADING || (isFirstPage && resourcesLoadState === LoadState.LOADING));
  const { items = [], total = 0 } = resources ?? {};
  const hasMore = !isRefreshing && resourcesLoadState === LoadState.LOAD_SUCCESS && items.length < total;
  return {
    sections,
    sectionsLoadState,
    list,
    tags,
    messages,
    resources: list && resources,
    hasFailed: resourcesLoadState === LoadState.LOAD_FAIL,
    isFirstPage,
    isRefreshing,
    query,
    refresh: (change: Partial<ResourceQuery> = {}) => {
      const changed = { ...query, ...change, page_no: 0 };
      setQuery(changed);
      onRefreshChannel?.();
      void dispatch(loadSections({ ...page, query: changed }));
    },
    retry: () => load(query),
    filter: (change: Partial<ResourceQuery>) => load({ ...query, ...change, page_no: 0 }),
    /** While there is more, and nothing on its way. */
    loadMore: hasMore ? () => load({ ...query, page_no: (query.page_no ?? 0) + 1 }) : undefined,
  };
}

/** What the page was opened with narrows its list from the start. */
function firstQuery({ tagId, tagIds, sortType, timeStatus, ...props }: ChannelPageProps): ResourceQuery {
  const wish = props.getSecondPageEvent?.(props.channelItem.id ?? '', true);
  const tag = wish?.tagId ?? tagId;
  return {
    ...DEFAULT_VO(),
    tag_ids: tagIds?.length ? tagIds : tag ? [tag] : undefined,
    sort_type: wish?.sortType ?? sortType,
    time_status: timeStatus,
  };
}
