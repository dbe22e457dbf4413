import { ask, getScopeIdAndType } from '../api';
import { completePage } from '../list/completePage';
import { PAGE_SIZE } from '../list/ListState';
import { NEWS_TYPES, readNewsPage } from '../list/newsPage';
import { PagedList } from '../list/PagedList';
import { useNewsPages } from '../list/useNewsPages';
import type { NewsNavigator } from '../navigator';
import type { Scope } from '../records';
import { useNewsDispatch } from '../store/configureStore';
import { NewsListCell } from '../views/NewsListCell';

export interface NewsListComponentProps {
  /** The category whose news it shows: "0" for all, several with "," after each. A menu may lead to another one. */
  sectionId: string;
  /** Whose news they are. */
  scope?: Scope;
  /** The home that the list belongs to, by its tab on the main page. */
  index: number;
  bizContextId?: string;
  navigator: NewsNavigator;
  isFromInsideContainer: boolean;
  shouldHideInteraction?: boolean;
}

/** The news of one tab of a home. */
export function NewsListComponent(props: NewsListComponentProps) {
  return <NewsList key={props.sectionId} {...props} />;
}

function NewsList({ sectionId, scope = {}, index: _, ...row }: NewsListComponentProps) {
  const { bizContextId } = row;
  const dispatch = useNewsDispatch();
  const { list, load, allNews, hitsAdd } = useNewsPages(async (page) => {
    const query = { category: sectionId, page, size: PAGE_SIZE, type: NEWS_TYPES };
    const question = { path: 'news', query, scope: await getScopeIdAndType(scope), bizContextId };
    const { items } = readNewsPage(await ask('news_url', question));
    return dispatch(completePage(items, bizContextId));
  });
  return (
    <PagedList
      list={list}
      load={load}
      renderRow={(news) => (
        <NewsListCell {...row} rowData={news} needTopicIcon allNews={allNews} hitsAdd={hitsAdd} />
      )}
    />
  );
}
