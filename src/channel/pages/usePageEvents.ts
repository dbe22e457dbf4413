import { useEffect, useEffectEvent, useRef } from 'react';
import { listen } from '#/host/eventCenter';
import { listenToLogIn } from '#/host/user';
import { SECTION_TYPE_MESSAGE } from '../constants/Constants';
import { usePageDispatch, usePageSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import { forgetMessages, messages } from '../store/messagesActions';
import { lastRecommended, recommendCourses } from '../store/recommendActions';
import type { Page } from './Page';
import type { PageData } from './usePageData';
import { usePageReport } from './usePageReport';

/** What a page as a whole tells the host, and hears from it. */
export function usePageEvents(page: Page, { sections, sectionsLoadState }: PageData) {
  const { host, appKey, communityId: bizType } = page;
  const recommended = usePageSelector(lastRecommended);
  const dispatch = usePageDispatch();

  usePageReport(
    page,
    sectionsLoadState === LoadState.LOAD_SUCCESS || sectionsLoadState === LoadState.LOAD_FAIL,
  );

  // Messages are for one person. The rest stays: a guest may have logged in for something far down the list.
  const renewMessages = useEffectEvent(() => {
    const kinds = sections?.find(({ type }) => type === SECTION_TYPE_MESSAGE)?.setting?.data?.items;
    const types = kinds?.map(({ message_type }) => message_type);
    if (!types?.length) return;
    dispatch(forgetMessages());
    void dispatch(messages({ host, appKey, bizType }, types));
  });
  useEffect(() => listenToLogIn(() => renewMessages()), []);

  // Other interests bring other recommendations, one after the other: those for the newest come last.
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
