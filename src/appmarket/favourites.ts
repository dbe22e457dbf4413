import { DebugLog } from '#/common/utils/DebugLog';
import { encodeText } from '#/common/utils/encode';
import { isIOS } from '#/host/platform';
import { BIZ_NAME } from './BIZ_NAME';
import { send } from './events';
import type { AppDescription } from './records';
import { LangComponent } from './texts';

/* Another component keeps the user's favourites. It hears of them by host events, and gives no answer. */

export function collect(
  appId: string,
  { identifier, size, title, cover, description }: AppDescription,
): void {
  if (!(appId && identifier && size && title && cover)) DebugLog.log('收藏参数缺失', appId, title);
  const link = `react://${BIZ_NAME}/detail?id=${encodeText(appId)}`;
  const about = isIOS()
    ? { content: { link, title, text: description } }
    : { link, text: description, link_title: title };
  send('collection_save_event', {
    title,
    icon: cover,
    ...about,
    source: LangComponent.source,
    source_id: `eLearning-e-application-${appId}`,
    content_type: 'LINK',
  });
}

/** By the id that the favourite itself has. */
export const deleteCollect = (favId: number) => send('collection_delete_event', { fav_id: favId });
