import isUndefined from 'lodash/isUndefined';
import omitBy from 'lodash/omitBy';
import { DebugLog } from '#/common/utils/DebugLog';
import { encodeLink } from '#/common/utils/encode';
import { shareText } from '#/common/utils/shareText';
import { Toast } from '#/common/views/widget/Toast';
import { getCurrentUser } from '#/host/user';
import type { NewsItem } from '../records';
import { sendUsage } from '../sendUsage';
import { texts } from '../texts';
import { getNewsDetailWebURL } from './newsAddress';

/** Hands the address of a news to the phone's share sheet. `cateId` is the category that it counts for. */
export async function share(newsId: string, cateId?: string, title?: string): Promise<void> {
  const address = await getNewsDetailWebURL(newsId);
  if (!address) return Toast.show(texts.common.requestFail);
  // The name of an organisation may stand in it.
  const link = encodeLink(address);
  const isShared = await shareText({ message: title ? `${title} ${link}` : link });
  if (isShared) await sendShareEvent(newsId, cateId);
}

/** The same for the honour of a class, by its title. */
export function shareHonor(newsId: string, { title }: NewsItem, cateId?: string): Promise<void> {
  return share(newsId, cateId, title);
}

/** Counts that a news was shared, and where its reader's organisation is. */
export async function sendShareEvent(newsId: string, cateId?: string): Promise<void> {
  try {
    const { ip_area = '' } = await getCurrentUser();
    const [, province, city] = ip_area.split(';');
    const params = { shareId: '第三方', cateId, newsId, province, city };
    sendUsage('social_news_share', omitBy(params, isUndefined));
  } catch (error) {
    DebugLog.log('sendShareEvent error %o', error);
  }
}
