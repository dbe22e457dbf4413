import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import union from 'lodash/union';
import without from 'lodash/without';
import { PerUser } from '#/common/utils/PerUser';
import { sendAnalytics } from '#/host/analytics';
import { TagModal } from '#/tag/TagModal';
import type { TagListener, TagModalHandle } from '#/tag/TagModalProps';
import { geteTagChildren } from '../api';
import {
  PAY_TYPE_FREE,
  PAY_TYPE_PAY,
  SHOW_COMPREHENSIVE_SORT,
  SHOW_NO_SORT,
  SHOW_PAY_SORT,
  SHOW_TIME_SORT,
  SORT_TYPE_DEFAULT,
  type ResourceQuery,
} from '../constants/ResourceQueryVo';
import { tabColorStyle } from '../constants/tabColorStyle';
import { isInk } from '../pages/ChannelPageProps';
import { resourceKind } from '../store/resourceList';
import { tagNamed } from '../store/tagLevels';
import { doGoPageMap, doGoPageTime } from '../taps/pageJumps';
import { FilterButtons, type FilterPress } from './FilterButtons';
import type { FiltersProps } from './FiltersProps';
import { PayStatusModal, SortStatusModal, TimeStatusModalV1, type PanelProps } from './panels';
import { QueryPanelModal } from './QueryPanelModal';
import { ResourceCount } from './ResourceCount';
import { searchAnew } from './searchAnew';
import type { PanelHandle } from './useDropDown';

/** The filters of classic and V pages: a drop-down each for time, order and price, and a screen for the tags. */
export function DropDownFilters(props: FiltersProps) {
  const { page, data, bar, children } = props;
  const { isNewUi, topDistance, channelItem, appKey } = page;
  const { tags, section, query } = data;
  // Where two are pressed in one go the second closes at once, and the first is still open.
  const [open, setOpen] = useState<readonly number[]>([]);
  const [time, sort, pay] = [useRef<PanelHandle>(null), useRef<PanelHandle>(null), useRef<PanelHandle>(null)];
  // The screen of the tags is built when it is first wanted.
  const tagModal = useRef<TagModalHandle>(null);
  const [tagsWanted, setTagsWanted] = useState<Pick<ResourceQuery, 'tag_ids'>>();
  useEffect(() => tagModal.current?.show(tagsWanted?.tag_ids), [tagsWanted]);
  const { data: { library_id } = {}, display = {} } = section?.setting ?? {};
  const is_ink = isInk(page);

  // Links can name a tag by its code, while the filter knows ids.
  const selectTagIds = useMemo(
    () => query.tag_ids?.map((name) => (tags && tagNamed(tags, name))?.id ?? name),
    [tags, query.tag_ids],
  );

  const below =
    (panel: typeof time): FilterPress =>
    (anchor) =>
      page.uiManagerFuc(() => panel.current?._showAndSetDistance(anchor, 44));
  const tagsVisible = display.is_tag_show || display.is_catalog_show;
  if (!tagsVisible && !display.is_filter_enabled && !display.is_sort_enabled) return children(null);

  const buttons = {
    isNewUi,
    is_ink,
    isShowQuery: open[0] ?? SHOW_NO_SORT,
    filterVisible: display.is_filter_enabled,
    filterType: query.time_status,
    onFilterPress: below(time),
    sortVisible: display.is_sort_enabled,
    sortType: query.sort_type ?? SORT_TYPE_DEFAULT,
    onSortPress: below(sort),
    priceFilterVisible: display.is_show_price_filter,
    payType: query.is_free_int,
    onPayPress: below(pay),
    showTimeVisible: display.is_schedule_show,
    onShowTimePressed: () => doGoPageTime(library_id),
    showMapVisible: display.is_map_show,
    onShowMapPressed: () => doGoPageMap(library_id),
    tagsVisible,
    selectTagIds,
    onTagModalPressed: () => setTagsWanted({ tag_ids: selectTagIds }),
  };

  /** What a drop-down needs to change the query, and to be reported. */
  const panel = (
    marker: number,
    event: string,
    type: string,
    change: (id: number) => Partial<ResourceQuery>,
  ) =>
    ({
      isNewUi,
      topDistance,
      onModalWillShow: () => setOpen((markers) => union(markers, [marker])),
      onModalWillHide: () => setOpen((markers) => without(markers, marker)),
      onTimeStatusChanged: (id, { label: name }) => {
        searchAnew(props, change(id));
        sendAnalytics(event, { statusId: id, type, ...(name && { name }) });
      },
    }) satisfies PanelProps;

  const onSelectTagChanged: TagListener = (ids, title, catalog) => {
    searchAnew(props, { tag_ids: ids, tag_title: title || undefined, catalog: catalog ?? undefined });
    if (ids?.length) sendAnalytics('CHANNEL_APP002001001', { op_time: Date.now(), tagsId: ids });
  };

  return (
    <>
      {children(
        <>
          <FilterButtons {...buttons} />
          <ResourceCount look={isNewUi ? 'v' : 'classic'} data={data} />
        </>,
      )}
      <QueryPanelModal ref={bar} {...buttons} style={styles.bar} />
      <TimeStatusModalV1
        ref={time}
        {...panel(SHOW_TIME_SORT, 'CHANNEL_APP002001002', 'time_status', (time_status) => ({ time_status }))}
        selectTimeStatus={query.time_status}
      />
      <SortStatusModal
        ref={sort}
        {...panel(SHOW_COMPREHENSIVE_SORT, 'CHANNEL_APP002001004', 'sort_type', (sort_type) => ({
          sort_type,
        }))}
        selectTimeStatus={query.sort_type}
      />
      <PayStatusModal
        ref={pay}
        {...panel(SHOW_PAY_SORT, 'CHANNEL_CHANGEPRICE_CLICK', 'is_free', priceQuery)}
        selectTimeStatus={query.is_free_int}
      />
      {tags && section && tagsWanted ? (
        // It knows to which tags its user has subscribed.
        <PerUser>
          <TagModal
            ref={tagModal}
            tag={tags}
            tagType={(display.is_tag_show ? display.tag_show_type : display.catalog_show_type) ?? 1}
            isTagShowSub={resourceKind(section) !== 'library'}
            selectTagIds={selectTagIds}
            onSelectTagChanged={onSelectTagChanged}
            columnNum={3}
            {...{ is_ink, isNewUi, channelItem, appKey, geteTagChildren }}
            {...tabColorStyle}
            tabColor={tabColorStyle}
          />
        </PerUser>
      ) : null}
    </>
  );
}

/** The services know a price as none or some. */
function priceQuery(is_free_int: number): Partial<ResourceQuery> {
  const answers: Readonly<Record<number, boolean>> = { [PAY_TYPE_PAY]: false, [PAY_TYPE_FREE]: true };
  return { is_free_int, is_free: answers[is_free_int] };
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0 } });
