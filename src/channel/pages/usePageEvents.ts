import { useEffect, useEffectEvent, useRef } from 'react';
import { createLatest } from '#/common/utils/createLatest';
import { useRetry } from '#/common/utils/useRetry';
import { listen } from '#/host/eventCenter';
import { listenToNextUser } from '#/host/user';
import { SECTION_TYPE_MESSAGE } from '../constants/Constants';
import { forgetVerdicts } from '../gate/verdicts';
import { usePageDispatch, usePageSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import { messages } from '../store/messagesActions';
import { lastRecommended, recommendCourses } from '../store/recommendActions';
import type { Page } from './Page';
import type { PageData } from './usePageData';
import { usePageReport } from './usePageReport';

/** What a page as a whole tells the host, and hears from it. */
export function usePageEvents(page: Page, { sections, sectionsLoadState, changeUser }: PageData) {
  const { host, appKey, communityId: bizType } = page;
  const recommended = usePageSelector(lastRecommended);
  const dispatch = usePageDispatch();

  usePageReport(
    page,
    sectionsLoadState === LoadState.LOAD_SUCCESS || sectionsLoadState === LoadState.LOAD_FAIL,
  );

  // Nothing stands in the place of messages that could not be had.
  const lacksMessages = usePageSelector(
    (state) => state.channelmessage.channelMessageState === LoadState.LOAD_FAIL,
  );
  const fetchMessages = () => {
    const kinds = sections?.find(({ type }) => type === SECTION_TYPE_MESSAGE)?.setting?.data?.items ?? [];
    const types = kinds.map(({ message_type }) => message_type);
    void dispatch(messages({ host, appKey, bizType }, types));
  };
  useRetry(lacksMessages ? fetchMessages : undefined);

  const begin = useEffectEvent(changeUser);
  useEffect(() => {
    const latest = createLatest();
    return listenToNextUser(() => {
      forgetVerdicts();
      void begin(latest());
    });
  }, []);

  // New interests bring new recommendations. They load one after the other, so that those for the newest come last.
  const renewed = useRef(Promise.resolve());
  useEffect(() => {
    if (!recommended) return undefined;
    const { recommendRuleId: ruleId, pagesize: pageSize } = recommended;
    return listen('onEleRnSaveInterest', () => {
      const renew = () => dispatch(recommendCourses({ appKey, bizType, ruleId, pageNo: 0, pageSize }));
      renewed.current = renewed.current.then(renew);
    });
  }, [dispatch, recommended, appKey, bizType]);
}
