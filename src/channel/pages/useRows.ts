import { startTransition, useEffect, useMemo, useState } from 'react';
import { useHasPassed } from '#/common/utils/useHasPassed';
import { ViewType } from '../constants/ViewType';
import { rowsOf, sectionsInPlace, type Row } from '../sections/rowsOf';
import { usePageSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import type { Page } from './Page';
import type { PageData } from './usePageData';

/** What fills a phone is drawn first. */
const FIRST_ROWS = 4;
/** As many sections join at a time. Drawing them leaves room for taps; laying out more would hold up a cheap phone. */
const STEP = 12;
/** So long (ms) what stands below a section waits for that one's content, so as not to be pushed away by it. */
const PATIENCE = 1000;

/** The rows that the page shows by now, and whether these are all. */
export function useRows({ resourceMode }: Page, { sections, sectionsLoadState, isComplete, list }: PageData) {
  const { channelMessage: messages, channelMessageState } = usePageSelector((state) => state.channelmessage);
  const hasWaited = useHasPassed(PATIENCE, sections !== undefined);
  const shown = useMemo(() => {
    if (!sections || hasWaited || resourceMode) return sections;
    const awaited = { messages: channelMessageState === LoadState.UNDEFINED, rules: !isComplete };
    return sectionsInPlace(sections, awaited);
  }, [sections, hasWaited, resourceMode, channelMessageState, isComplete]);

  const found = useMemo(
    () => rowsOf(shown ?? [], { messages, list, resourceMode }),
    [shown, messages, list, resourceMode],
  );
  // What has been drawn stays, whatever comes above it.
  const [drawn, setDrawn] = useState<ReadonlySet<string>>(new Set());
  const fresh = useMemo(() => found.filter((row) => isBlock(row) && !drawn.has(row.key)), [found, drawn]);
  useEffect(() => {
    if (fresh.length === 0) return;
    const keys = fresh.slice(0, STEP).map(({ key }) => key);
    startTransition(() => setDrawn((before) => new Set([...before, ...keys])));
  }, [fresh]);

  const rows = useMemo(() => {
    const state = shown === sections ? sectionsLoadState : LoadState.LOADING;
    const nothing: Row = { key: 'state', type: ViewType.EMPTY, state };
    if (found.length === 0) return [nothing];
    let isDrawn = false;
    const ready = found.filter((row) => {
      if (isBlock(row)) isDrawn = drawn.has(row.key);
      return isDrawn;
    });
    return ready.length > 0 ? ready : found.slice(0, FIRST_ROWS);
  }, [found, shown, sections, sectionsLoadState, drawn]);
  return { rows, areAll: fresh.length === 0 && shown === sections };
}

/** What comes by itself: a section, or the filters with the resources below them. */
const isBlock = (row: Row) => 'section' in row || row.type === ViewType.FILTER;
