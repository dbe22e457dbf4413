import { getUrlForDentryId } from '#/host/files';
import { answerOf, recordOf } from '#/host/json';
import { ask, serviceAddress } from '../api';
import { readCommentSwitch, type NewsItem } from '../records';
import type { NewsThunk } from '../store/configureStore';
import { batchRequestCount } from '../store/countActions';

/** In pixels. */
const THUMBNAIL = 160;

/**
 * Adds to a page of news what the news service does not tell: where the pictures are and which news can be commented.
 * How often they were commented follows by itself.
 */
export function completePage(
  news: readonly NewsItem[],
  bizContextId?: string,
): NewsThunk<Promise<readonly NewsItem[]>> {
  return async (dispatch) => {
    if (news.length === 0) return news;
    const ids = news.map(({ id }) => id);
    void dispatch(batchRequestCount(ids, bizContextId));
    const [thumbnails, switches] = await Promise.all([
      Promise.all(news.map(pictureOf)),
      commentSwitchesOf(ids, bizContextId),
    ]);
    return news.map((item, index) => ({
      ...item,
      thumbnail: thumbnails[index],
      commentSwitch: switches[index],
    }));
  };
}

async function pictureOf({ thumbnail }: NewsItem) {
  return thumbnail && getUrlForDentryId(thumbnail, THUMBNAIL);
}

const readSwitches = answerOf(
  recordOf({ items: (items) => (Array.isArray(items) ? items.map(readCommentSwitch) : undefined) }, 'items'),
  { items: [] },
);

/** In the order of the ids; nothing where there is no interaction service. */
async function commentSwitchesOf(object_ids: readonly string[], bizContextId?: string) {
  if (!(await serviceAddress('interaction_url'))) return [];
  const { items } = readSwitches(
    await ask('interaction_url', {
      method: 'POST',
      path: 'counters/object/NEWS/OBJECT',
      query: { $select: 'comment_switch' },
      body: { object_ids },
      bizContextId,
    }),
  );
  return items;
}
