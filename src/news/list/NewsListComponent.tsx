import { format } from '#/common/utils/textTable';
import { Toast } from '#/common/views/widget/Toast';
import type { NewsNavigator } from '../navigator';
import type { Scope } from '../records';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { NewsListCell } from '../views/NewsListCell';
import { Carousel } from './Carousel';
import { fetchNewsList } from './fetchNewsList';
import type { FetchMode } from './ListState';
import { suggestCountOf } from './newsPage';
import { PagedList } from './PagedList';
import { useNewsPages } from './useNewsPages';

export interface NewsListComponentProps {
  /** The category whose news it shows: "0" for all, several with "," after each. A menu may lead to another one. */
  sectionId: string;
  /** Whose news they are. */
  scope?: Scope;
  /** The home that the list belongs to, by its tab on the main page. */
  index: number;
  navigator: NewsNavigator;
  bizContextId?: string;
  /** The host opens what is tapped, not the navigator. */
  isFromInsideContainer: boolean;
  shouldHideInteraction?: boolean;
}

const NO_SCOPE: Scope = {};

/** The news of one section of a home, below its carousel. */
export function NewsListComponent({ sectionId, scope = NO_SCOPE, index, ...props }: NewsListComponentProps) {
  const { bizContextId } = props;
  const dispatch = useNewsDispatch();
  const isClassification = useNewsSelector(
    ({ sectionList }) => sectionList[index]?.dataType === 'TYPE_CLASSIFICATION',
  );
  const sections = useNewsSelector(({ sectionList }) => sectionList[index]?.sectionsAllList);
  // In each scope all news are others.
  const key = sectionId === '0' ? [sectionId, scope.scopeId, scope.scopeType].join() : sectionId;
  const { list, load, allNews, hitsAdd } = useNewsPages(
    (held) => dispatch(fetchNewsList({ sectionId, isClassification, scope, bizContextId }, held)),
    key,
  );
  const { carousel = [], config } = list;

  const loadAndTell = async (mode: keyof typeof FetchMode) => {
    const count = await load(mode);
    if (mode !== 'REFRESHING' || count === undefined) return;
    Toast.show(count > 0 ? format(texts.newsList.moreNews, count) : texts.newsList.noMoreNews);
  };

  return (
    <PagedList
      key={key}
      list={list}
      load={loadAndTell}
      header={
        carousel.length > 0 ? (
          <Carousel
            // Another choice of news begins with its first.
            key={carousel.map(({ id }) => id).join()}
            {...props}
            news={carousel}
            interval={config?.carousel_interval}
          />
        ) : null
      }
      renderRow={(news) => (
        <NewsListCell
          {...props}
          rowData={news}
          needTopicIcon
          hotQuote={config?.hthh}
          suggestCount={suggestCountOf(config)}
          sectionId={key}
          sectionList={sections}
          allNews={allNews}
          hitsAdd={hitsAdd}
          scopeParam={scope}
        />
      )}
    />
  );
}
