import { useEffect, useEffectEvent, useMemo, useState } from 'react';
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
  const draw = useEffectEvent(() => {
    const keys = fresh.slice(0, FIRST_ROWS).map(({ key }) => key);
    setDrawn((before) => new Set([...before, ...keys]));
  });
  const hasFresh = fresh.length > 0;
  useEffect(() => {
    if (!hasFresh) return undefined;
    const timer = setTimeout(() => draw(), FIRST_SHOWS);
    return () => clearTimeout(timer);
  }, [hasFresh, drawn]);
  const waiting = fresh[FIRST_ROWS];

  const rows = useMemo(() => {
    const state = shown === sections ? sectionsLoadState : LoadState.LOADING;
    const nothing: Row = { key: 'state', type: ViewType.EMPTY, state };
    if (found.length === 0) return [nothing];
    if (drawn.size === 0) return found.slice(0, FIRST_ROWS);
    if (!waiting) return found;
    const [end, listKey = ''] = [found.indexOf(waiting), found.find(isFilter)?.key];
    return found.filter((row, at) => at < end || drawn.has('section' in row ? row.key : listKey));
  }, [found, shown, sections, sectionsLoadState, drawn, waiting]);
  return { rows, areAll: drawn.size > 0 && !waiting && shown === sections };
}

const isFilter = ({ type }: Row) => type === ViewType.FILTER;
/** What comes by itself: a section, or the filters with the resources below them. */
const isBlock = (row: Row) => 'section' in row || isFilter(row);
