import { useEffect, useEffectEvent, useRef } from 'react';
import { createLatest } from '#/common/utils/createLatest';
import { listen } from '#/host/eventCenter';
import { listenToNextUser } from '#/host/user';
import { forgetVerdicts } from '../gate/verdicts';
import { usePageDispatch, usePageSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import { lastRecommended, recommendCourses } from '../store/recommendActions';
import type { Page } from './Page';
import type { PageData } from './usePageData';
import { usePageReport } from './usePageReport';

/** What a page as a whole tells the host, and hears from it. */
export function usePageEvents(page: Page, { sectionsLoadState, changeUser }: PageData) {
  const { appKey, communityId: bizType } = page;
  const recommended = usePageSelector(lastRecommended);
  const dispatch = usePageDispatch();

  usePageReport(
    page,
    sectionsLoadState === LoadState.LOAD_SUCCESS || sectionsLoadState === LoadState.LOAD_FAIL,
  );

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
