import { useEffect } from 'react';
import { useRetry } from '#/common/utils/useRetry';
import { completePage } from '../list/completePage';
import { PAGE_SIZE } from '../list/ListState';
import { suggestCountOf } from '../list/newsPage';
import { PagedList } from '../list/PagedList';
import { useNewsPages } from '../list/useNewsPages';
import type { NewsNavigator, PassProps, ScreenProps } from '../navigator';
import { fetchNetConfig } from '../store/configActions';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { NewsListCell } from '../views/NewsListCell';
import { SearchMenu } from '../views/SearchMenu';
import { fetchNewsByTag } from './fetchNewsByTag';

/** The news that carry a tag. */
export function NewsTagList(props: ScreenProps<'NewsTagList'>) {
  const { tagId, scopeId, scopeType, bizContextId, shouldHideInteraction, navigator } = props;
  const dispatch = useNewsDispatch();
  const netConfig = useNewsSelector(({ config }) => config.netConfig);
  useEffect(() => {
    if (!netConfig) void dispatch(fetchNetConfig());
  }, [dispatch, netConfig]);
  useRetry(netConfig ? undefined : () => void dispatch(fetchNetConfig()));

  const { list, load, allNews, hitsAdd } = useNewsPages(async (_held, taken) => {
    const page = taken / PAGE_SIZE + 1;
    const { items, records } = await fetchNewsByTag(tagId, page, { scopeId, scopeType }, bizContextId);
    return { items: await dispatch(completePage(items, bizContextId)), records };
  });

  return (
    <PagedList
      list={list}
      load={load}
      renderRow={(news) => (
        <NewsListCell
          rowData={news}
          navigator={navigator}
          needTopicIcon
          hotQuote={netConfig?.news?.hthh ?? 0}
          suggestCount={suggestCountOf(netConfig?.news)}
          allNews={allNews}
          hitsAdd={hitsAdd}
          bizContextId={bizContextId}
          shouldHideInteraction={shouldHideInteraction}
        />
      )}
    />
  );
}

NewsTagList.isPerUser = true;
NewsTagList.renderHeaderRight = (
  { tagId = '', scopeId, scopeType }: PassProps['NewsTagList'],
  _navigator: NewsNavigator,
  bizContextId?: string,
) => {
  const scope = { scopeId, scopeType };
  return (
    <SearchMenu {...scope} bizContextId={bizContextId} filter={`tags eq '${tagId.replaceAll("'", "''")}'`} />
  );
};
