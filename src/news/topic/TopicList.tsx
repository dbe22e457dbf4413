import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { PagedList } from '../list/PagedList';
import { useNewsPages } from '../list/useNewsPages';
import type { ScreenProps } from '../navigator';
import { useNewsDispatch } from '../store/configureStore';
import { NewsListCell } from '../views/NewsListCell';
import { NewsListEmptyCell } from '../views/NewsListEmptyCell';
import { fetchTopicList } from './fetchTopicList';
import { TopicHeader } from './TopicHeader';

/** A topic with its news. */
export function TopicList({ topicId: [topicId], ...props }: ScreenProps<'TopicList'>) {
  return topicId ? <NewsOfTopic {...props} topicId={topicId} /> : <NewsListEmptyCell hasError={false} />;
}

TopicList.isPerUser = true;

type Props = Omit<ScreenProps<'TopicList'>, 'topicId'> & { topicId: string };

function NewsOfTopic({ topicId, bizContextId, shouldHideInteraction, navigator }: Props) {
  const dispatch = useNewsDispatch();
  const { list, load, allNews, hitsAdd } = useNewsPages((held) =>
    dispatch(fetchTopicList(topicId, held, bizContextId)),
  );
  return (
    <PagedList
      list={list}
      load={load}
      header={
        list.topic ? (
          <StaticContainer>
            <TopicHeader topic={list.topic} />
          </StaticContainer>
        ) : null
      }
      renderRow={(news) => (
        <NewsListCell
          rowData={news}
          navigator={navigator}
          hotQuote={list.config?.hthh}
          allNews={allNews}
          hitsAdd={hitsAdd}
          bizContextId={bizContextId}
          shouldHideInteraction={shouldHideInteraction}
        />
      )}
    />
  );
}
