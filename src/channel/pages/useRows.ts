import { useMemo } from 'react';
import { useHasPassed } from '#/common/utils/useHasPassed';
import { ViewType } from '../constants/ViewType';
import { rowsOf, sectionsInPlace, type Row } from '../sections/rowsOf';
import { usePageSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import type { Page } from './Page';
import type { PageData } from './usePageData';

/** What fills a phone is drawn first, and the rest after so long (ms), when that shows. */
const FIRST_ROWS = 4;
const FIRST_SHOWS = 50;
/** So long (ms) what stands below a section waits for that one's content, so as not to be pushed away by it. */
const PATIENCE = 1000;

/** The rows that the page shows by now, and whether these are all. */
export function useRows({ resourceMode }: Page, { sections, sectionsLoadState, isComplete, list }: PageData) {
  const { channelMessage: messages, channelMessageState } = usePageSelector((state) => state.channelmessage);
  const hasBegun = useHasPassed(FIRST_SHOWS, sections !== undefined);
  const hasWaited = useHasPassed(PATIENCE, sections !== undefined);
  const shown = useMemo(() => {
    if (!sections || hasWaited || resourceMode) return sections;
    const awaited = { messages: channelMessageState === LoadState.UNDEFINED, rules: !isComplete };
    return sectionsInPlace(sections, awaited);
  }, [sections, hasWaited, resourceMode, channelMessageState, isComplete]);

  const rows = useMemo(() => {
    const found = rowsOf(shown ?? [], { messages, list, resourceMode });
    const state = shown === sections ? sectionsLoadState : LoadState.LOADING;
    const nothing: Row = { key: 'state', type: ViewType.EMPTY, state };
    if (found.length === 0) return [nothing];
    return hasBegun ? found : found.slice(0, FIRST_ROWS);
  }, [shown, sections, messages, list, resourceMode, sectionsLoadState, hasBegun]);
  return { rows, areAll: hasBegun && shown === sections };
}
