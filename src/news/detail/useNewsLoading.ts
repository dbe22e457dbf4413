import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DebugLog } from '#/common/utils/DebugLog';
import { useEvent } from '../events';
import type { ScreenProps } from '../navigator';
import { getCollectionInfo } from '../store/collectActions';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { requestCount } from '../store/countActions';
import { raiseRequestCount, requestNewsDetail } from '../store/newsDetailActions';
import { bizContextOf, fetchCommentSwitch, readSurroundings, type Surroundings } from './newsSurroundings';

/**
 * Loads a news and what its page needs beside it; once more each time the page comes back to the top, and with each
 * log-in.
 */
export function useNewsLoading(props: ScreenProps<'NewsDetail'>) {
  const { newsId = '', navigator } = props;
  const dispatch = useNewsDispatch();
  const opened = useNewsSelector(({ newsDetail }) => newsDetail.byIds[newsId]);
  const [around, setAround] = useState<Surroundings>();
  const [commentSwitch, setCommentSwitch] = useState(props.commentSwitch);
  const context = useRef<Promise<string | undefined>>(undefined);

  const load = async (isFirst: boolean) => {
    context.current ??= bizContextOf(props);
    const bizContextId = await context.current;
    if (isFirst) void readSurroundings(props, bizContextId).then(setAround);
    const log = (error: unknown) => DebugLog.log('news detail error %o', error);
    try {
      const isUncounted = await dispatch(requestNewsDetail(newsId, bizContextId));
      if (isFirst && isUncounted) void dispatch(raiseRequestCount(newsId, bizContextId));
    } catch {
      // The store tells it to the page.
      return;
    }
    if (props.commentSwitch === undefined)
      fetchCommentSwitch(newsId, bizContextId).then(setCommentSwitch, log);
    dispatch(requestCount(newsId, bizContextId)).catch(log);
    if (isFirst) dispatch(getCollectionInfo(newsId)).catch(log);
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(true), []);
  useEvent('NAVIGATOR_ROUTE_ON_FOCUS', (key) => {
    if (key !== navigator.navigationState.key || !opened || opened.mode === 'LOADING') return;
    // A page whose news has failed has not asked for anything else yet.
    void load(opened.mode === 'ERROR');
  });
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (isOther || opened?.mode !== 'ERROR') void load(false);
  });

  return { opened, around, commentSwitch, retry: () => void load(true) };
}
