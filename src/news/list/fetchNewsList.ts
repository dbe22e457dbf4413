import { addPathParams } from '#/common/utils/requestPath';
import { getUrlForDentryId } from '#/host/files';
import { ask, getScopeIdAndType, type Question } from '../api';
import type { NewsItem, Scope } from '../records';
import type { NewsThunk } from '../store/configureStore';
import type { NewsPage } from '../store/newsList';
import { completePage } from './completePage';
import { markSeen } from './markSeen';
import { NEWS_TYPES, newestTime, pageAfter, readNewsPage } from './newsPage';

/** In pixels. */
const CAROUSEL_PICTURE = 640;

export interface NewsListQuestion {
  /** A category: "0" stands for all. A classification may name several, with "," after each. */
  sectionId: string;
  isClassification: boolean;
  scope: Scope;
  bizContextId?: string;
}

/** Gets the page of a section's news that follows those held. The newest one brings the carousel, too. */
export function fetchNewsList(
  { sectionId, isClassification, scope, bizContextId }: NewsListQuestion,
  held: readonly NewsItem[],
): NewsThunk<Promise<NewsPage>> {
  return async (dispatch) => {
    const shared = { scope: await getScopeIdAndType(scope), bizContextId };
    const askNews = (question: Question) => ask('news_url', { ...question, ...shared }).then(readNewsPage);
    const category = { category: sectionId };
    const [page, carousel] = await Promise.all([
      askNews(
        isClassification
          ? { path: 'news', query: { ...pageAfter(held), ...category } }
          : { path: addPathParams('categories/{id}/subnews', '{id}', sectionId), query: pageAfter(held) },
      ),
      held.length > 0
        ? undefined
        : askNews({
            path: 'news/carousel',
            query: { sub: !isClassification, type: NEWS_TYPES, ...category },
          }),
    ]);
    const { records } = page;
    const items = await dispatch(completePage(page.items, bizContextId));
    if (!carousel) return { items, records };

    markSeen(newestTime(items));
    const { carousel_interval } = carousel.config ?? {};
    return {
      items,
      records,
      carousel: await Promise.all(carousel.items.map(withPicture)),
      config: { ...page.config, carousel_interval },
    };
  };
}

async function withPicture(news: NewsItem): Promise<NewsItem> {
  const { carousel } = news;
  if (!carousel) return news;
  const address = await getUrlForDentryId(carousel, CAROUSEL_PICTURE);
  return { ...news, carousel: address && `${address}&attachment=true` };
}
