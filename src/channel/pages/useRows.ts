import { useEffect, useMemo, useState } from 'react';
import { useHasPassed } from '#/common/utils/useHasPassed';
import { ViewType } from '../constants/ViewType';
import { rowsOf, sectionsInPlace, type Row } from '../sections/rowsOf';
import { usePageSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import type { Page } from './Page';
import type { PageData } from './usePageData';

/**
 * What fills a phone is drawn first, and the rest after so long (ms), when that shows. Sections come as many at a time:
 * a phone would take no tap for seconds while it draws a long page at once.
 */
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

  const found = useMemo(
    () => rowsOf(shown ?? [], { messages, list, resourceMode }),
    [shown, messages, list, resourceMode],
  );
  // What has been drawn stays, whatever comes above it.
  const [drawn, setDrawn] = useState<ReadonlySet<string>>(new Set());
  const fresh = useMemo(() => found.filter((row) => 'section' in row && !drawn.has(row.key)), [found, drawn]);
  useEffect(() => {
    if (fresh.length === 0) return undefined;
    const keys = fresh.slice(0, FIRST_ROWS).map(({ key }) => key);
    const timer = setTimeout(() => setDrawn((before) => new Set([...before, ...keys])), FIRST_SHOWS);
    return () => clearTimeout(timer);
  }, [fresh]);
  const waiting = useMemo(() => new Set<Row>(fresh.slice(FIRST_ROWS)), [fresh]);
  const areDrawn = hasBegun && waiting.size === 0;
  const [hasList, setHasList] = useState(false);
  if (areDrawn && !hasList && found.some((row) => !('section' in row))) setHasList(true);

  const rows = useMemo(() => {
    const state = shown === sections ? sectionsLoadState : LoadState.LOADING;
    const nothing: Row = { key: 'state', type: ViewType.EMPTY, state };
    if (found.length === 0) return [nothing];
    if (!hasBegun) return found.slice(0, FIRST_ROWS);
    if (hasList) return found.filter((row) => !waiting.has(row));
    const next = found.findIndex((row) => waiting.has(row));
    return next < 0 ? found : found.slice(0, next);
  }, [found, shown, sections, sectionsLoadState, hasBegun, waiting, hasList]);
  return { rows, areAll: areDrawn && shown === sections };
}
