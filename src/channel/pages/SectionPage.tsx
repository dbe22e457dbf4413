import { useRef, useState, type ComponentType, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimers } from '#/common/utils/useTimers';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isIOS } from '#/host/platform';
import type { FiltersProps } from '../filters/FiltersProps';
import type { TagChoice } from '../filters/tagChoice';
import type { FloatingBarHandle } from '../filters/useFloatingBar';
import { ElLimitLoading, type GateHandle } from '../gate/ElLimitLoading';
import { openPage } from '../openPage';
import { isInk, type ChannelPageHandle, type ChannelPageProps } from './ChannelPageProps';
import type { Page } from './Page';
import { PageToolBar } from './PageToolBar';
import { SectionList, type SectionListHandle } from './SectionList';
import { usePageData } from './usePageData';
import { usePageEvents } from './usePageEvents';
import { useSwitchRequests } from './useSwitchRequests';
import type { Variant } from './variants';

export interface SectionPageProps extends ChannelPageProps {
  ref?: Ref<ChannelPageHandle>;
  variant: Variant;
  Filters: ComponentType<FiltersProps>;
  /** What was chosen on the last visit. Only X pages remember. */
  tagChoice?: TagChoice;
}

/** The page of a channel or library that is made of sections, in any look. */
export function SectionPage({ ref, Filters, tagChoice, ...props }: SectionPageProps) {
  const gate = useRef<GateHandle>(null);
  const [page] = useState<Page>(() => ({
    ...props,
    doElLimitFun: (address) => (isInk(props) ? openPage(address) : gate.current?.show(address)),
  }));
  const data = usePageData(page, tagChoice);
  const list = useRef<SectionListHandle>(null);
  const bar = useRef<FloatingBarHandle>(null);
  const later = useTimers();
  usePageEvents(page, data);
  useSwitchRequests(ref, page, data, () => list.current?.scrollToFilters(true));

  return (
    <View style={[styles.page, isInk(page) ? null : page.variant.page]}>
      <PageToolBar page={page} data={data} />
      <View style={styles.content}>
        <Filters
          page={page}
          data={data}
          bar={bar}
          scrollToFilters={() => list.current?.scrollToFilters(false)}
        >
          {(filterRow) => (
            <SectionList
              ref={list}
              page={page}
              data={data}
              filterRow={filterRow}
              onFiltersPassed={(arePassed) => (arePassed ? bar.current?.show() : bar.current?.hide())}
            />
          )}
        </Filters>
      </View>
      <ElLimitLoading
        ref={gate}
        // iOS opens no page while the gate's window still leaves.
        gopageClick={(address) => later(() => openPage(address), isIOS() ? 350 : 0)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  content: { flex: 1 },
});
