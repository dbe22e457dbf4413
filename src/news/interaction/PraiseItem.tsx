import { useRef } from 'react';
import { DebugLog } from '#/common/utils/DebugLog';
import { noteChange } from '#/common/utils/secondTap';
import { Toast } from '#/common/views/widget/Toast';
import liked from '../res/like_click_32.png';
import notLiked from '../res/like_32.png';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { cancelPraise, praise } from '../store/countActions';
import { texts } from '../texts';
import { InteractionItem } from './InteractionItem';
import { useRight } from './useRight';

export interface PraiseItemProps {
  newsId: string;
  bizContextId?: string;
  shouldHideInteraction?: boolean;
}

/** Likes a news, and takes the like back. */
export function PraiseItem({ newsId, bizContextId, shouldHideInteraction }: PraiseItemProps) {
  const dispatch = useNewsDispatch();
  const counts = useNewsSelector(({ count }) => count[newsId]);
  const praiseEnable = useNewsSelector(({ config }) => config.praiseEnable);
  const isChanging = useRef(false);
  if (!useRight('interactions', praiseEnable ?? false)) return null;

  const isPraised = counts?.praiseInfo?.isPraised ?? false;
  const change = async () => {
    // Until the like is known to count, another tap would only like once more.
    if (isChanging.current) return;
    isChanging.current = true;
    try {
      if (isPraised) await dispatch(cancelPraise(newsId, bizContextId));
      else if (await dispatch(praise(newsId, bizContextId))) Toast.show(texts.praise.praiseSucceed);
      noteChange();
    } catch (error) {
      DebugLog.log('praise error %o', error);
    }
    isChanging.current = false;
  };
  const { praiseItem, praiseItemEd } = texts.accessible;
  return (
    <InteractionItem
      imageSource={isPraised ? liked : notLiked}
      text={counts?.data?.praise ?? 0}
      aLabel={isPraised ? praiseItemEd : praiseItem}
      shouldHideInteraction={shouldHideInteraction}
      onTap={change}
    />
  );
}
