import { listen, trigger } from '#/host/eventCenter';
import { asNumber, asText, readRecord, recordOf } from '#/host/json';

/* By host events the screens of the app market tell each other, and the host, what has happened. */

/** A comment was made on some app. */
export const EVENT_COMMENT_ADD = 'event_comment_add';
/** How often an app was downloaded, as its own page has it. */
const EVENT_UPDATE_DOWNLOAD_COUNT = 'app_market_update_local_dl_count_event';

export const send = (name: string, payload?: object) => trigger(name, payload && JSON.stringify(payload));

export const sendDownloadCount = (id: string, count: number) =>
  send(EVENT_UPDATE_DOWNLOAD_COUNT, { id, count });

const readDownloadCount = recordOf({ id: asText, count: asNumber }, 'id', 'count');

export function listenToDownloadCounts(handler: (id: string, count: number) => void): () => void {
  return listen(EVENT_UPDATE_DOWNLOAD_COUNT, (payload) => {
    const news = readDownloadCount(readRecord(payload));
    if (news) handler(news.id, news.count);
  });
}
