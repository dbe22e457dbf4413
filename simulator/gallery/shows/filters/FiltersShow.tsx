import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  SHOW_COMPREHENSIVE_SORT,
  SHOW_NO_SORT,
  SHOW_PAY_SORT,
  SHOW_TIME_SORT,
  SORT_TYPE_DEFAULT,
  TIME_STATUS_DEFAULT,
  type ResourceQuery,
} from '#/channel/constants/ResourceQueryVo';
import { FilterButtons, type FilterPress } from '#/channel/filters/FilterButtons';
import * as panels from '#/channel/filters/panels';
import { QueryPanelModal } from '#/channel/filters/QueryPanelModal';
import type { PanelHandle } from '#/channel/filters/useDropDown';
import { FilteredList } from './FilteredList';

const { TimeStatusModalV1, SortStatusModal, PayStatusModal } = panels;
const CLASSIC = { Time: TimeStatusModalV1, Sort: SortStatusModal, Pay: PayStatusModal };
const KINDS = [
  { name: '经典', isNewUi: false, ...CLASSIC },
  { name: 'V', isNewUi: true, ...CLASSIC },
  {
    name: 'X 面板',
    isNewUi: true,
    Time: panels.XTimeStatusModalV1,
    Sort: panels.XSortStatusModal,
    Pay: panels.XPayStatusModal,
  },
] as const;

/** The filters of the classic and V pages over a list of resources. */
export function FiltersShow() {
  const [kind, setKind] = useState(0);
  const [open, setOpen] = useState(SHOW_NO_SORT);
  const [query, setQuery] = useState<ResourceQuery>({
    sort_type: SORT_TYPE_DEFAULT,
    time_status: TIME_STATUS_DEFAULT,
  });
  const time = useRef<PanelHandle>(null);
  const sort = useRef<PanelHandle>(null);
  const pay = useRef<PanelHandle>(null);

  const { isNewUi, Time, Sort, Pay } = KINDS[kind] ?? KINDS[0];
  const hooks = (marker: number) => ({
    isNewUi,
    onModalWillShow: () => setOpen(marker),
    onModalWillHide: () => setOpen(SHOW_NO_SORT),
  });
  const change = (changed: Partial<ResourceQuery>) => setQuery({ ...query, ...changed });
  const below =
    (panel: typeof time): FilterPress =>
    (anchor) =>
      panel.current?._showAndSetDistance(anchor, 44);

  const filters = {
    isNewUi,
    isShowQuery: open,
    filterVisible: true,
    filterType: query.time_status,
    onFilterPress: below(time),
    sortVisible: true,
    sortType: query.sort_type,
    onSortPress: below(sort),
    priceFilterVisible: true,
    payType: query.is_free_int,
    onPayPress: below(pay),
    showTimeVisible: isNewUi,
    showMapVisible: isNewUi,
    tagsVisible: true,
    selectTagIds: query.tag_ids,
    onTagModalPressed: () => {
      const tag_ids = query.tag_ids ? undefined : ['safety'];
      change({ tag_ids, catalog: tag_ids && { items: [{ ids: tag_ids }] } });
    },
  };
  return (
    <>
      <FilteredList
        kinds={KINDS.map(({ name }) => name)}
        kind={kind}
        onKindChange={setKind}
        query={query}
        row={<FilterButtons {...filters} />}
        bar={(ref) => <QueryPanelModal ref={ref} {...filters} style={styles.bar} />}
      />
      <Time
        ref={time}
        {...hooks(SHOW_TIME_SORT)}
        selectTimeStatus={query.time_status}
        onTimeStatusChanged={(time_status) => change({ time_status })}
      />
      <Sort
        ref={sort}
        {...hooks(SHOW_COMPREHENSIVE_SORT)}
        selectTimeStatus={query.sort_type}
        onTimeStatusChanged={(sort_type) => change({ sort_type })}
      />
      <Pay
        ref={pay}
        {...hooks(SHOW_PAY_SORT)}
        selectTimeStatus={query.is_free_int}
        onTimeStatusChanged={(is_free_int) =>
          change({ is_free_int, is_free: [undefined, false, true][is_free_int] })
        }
      />
    </>
  );
}
FiltersShow.screenName = '筛选栏';
FiltersShow.qzNavigationOptions = { title: '筛选栏' };

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0 } });
