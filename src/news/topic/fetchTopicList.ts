import { addPathParams } from '#/common/utils/requestPath';
import { getUrlForDentryId } from '#/host/files';
import { answerOf } from '#/host/json';
import { getCurrentUser } from '#/host/user';
import { ask, type Question } from '../api';
import { completePage } from '../list/completePage';
import { pageAfter, readNewsPage } from '../list/newsPage';
import { readNewsTopic, type NewsItem } from '../records';
import type { NewsThunk } from '../store/configureStore';
import type { NewsPage } from '../store/newsList';

/** In pixels. */
const COVER = 640;

/** Gets the page of a topic's news that follows those held. The newest one brings the topic itself, too. */
export function fetchTopicList(
  topicId: string,
  held: readonly NewsItem[],
  bizContextId?: string,
): NewsThunk<Promise<NewsPage>> {
  return async (dispatch) => {
    const { org_id } = await getCurrentUser();
    const shared = { scope: { scopeId: org_id ? `${org_id},0` : '0' }, bizContextId };
    const query = { ...pageAfter(held), topic: topicId };
    const [{ items, records, config }, topic] = await Promise.all([
      ask('news_url', { ...shared, path: 'news', query }).then(readNewsPage),
      held.length > 0
        ? undefined
        : fetchTopic({ ...shared, path: addPathParams('topics/{id}', '{id}', topicId) }),
    ]);
    return { items: await dispatch(completePage(items, bizContextId)), records, config, topic };
  };
}

const readTopic = answerOf(readNewsTopic, undefined);

async function fetchTopic(question: Question) {
  const topic = readTopic(await ask('news_url', question));
  return topic?.cover_img ? { ...topic, cover_img: await getUrlForDentryId(topic.cover_img, COVER) } : topic;
}
