import isEmpty from 'lodash/isEmpty';
import { DebugLog } from '#/common/utils/DebugLog';
import { Toast } from '#/common/views/widget/Toast';
import { handleGuestMode } from '#/host/user';
import { InteractionItem } from '../interaction/InteractionItem';
import type { NewsItem } from '../records';
import sharePicture from '../res/share.png';
import { useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { share, shareHonor } from './share';

export interface ShareItemProps {
  newsId: string;
  /** The category of the news. */
  cateId?: string;
  /** Given, it is shared as the honour of a class. */
  honorInfo?: NewsItem;
  /** Stands beside the icon. */
  text?: string;
}

/** Shares a news with people outside the app. */
export function ShareItem({ newsId, cateId, honorInfo, text }: ShareItemProps) {
  const shareEnable = useNewsSelector(({ config }) => config.shareEnable);
  if (!shareEnable) return null;
  const open = async () => {
    try {
      if (await handleGuestMode()) Toast.show(texts.common.notLoggedIn);
      else if (honorInfo && !isEmpty(honorInfo)) await shareHonor(newsId, honorInfo, cateId);
      else await share(newsId, cateId);
    } catch (error) {
      DebugLog.log('share error %o', error);
    }
  };
  return (
    <InteractionItem
      imageSource={sharePicture}
      text={text}
      aLabel={texts.accessible.shareItem}
      onTap={open}
    />
  );
}
