import { waitFor } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { fakeHost } from '#/host/testing/fakeHost';
import { getAuditInfo } from './auditActions';
import { doCollect, getCollectionInfo } from './collectActions';
import { requestComments } from './commentActions';
import { fetchNetConfig } from './configActions';
import { configureStore, type NewsThunk } from './configureStore';
import { praise, requestCount } from './countActions';
import { fetchScopeParam } from './mainPageActions';
import { requestPraises } from './praiseActions';

const ADDRESSES = { news_url: 'https://a', interaction_url: 'https://b', mypage_url: 'https://c' };

test.each<[string, () => NewsThunk<Promise<unknown>>]>([
  ['the homes', () => fetchScopeParam()],
  ['the count of audit messages', () => getAuditInfo()],
  ['the configuration', () => fetchNetConfig()],
  ['a favourite', () => getCollectionInfo('n')],
  ['a new favourite', () => doCollect('n')],
  ['the likes', () => requestCount('n')],
  ['a new like', () => praise('n')],
  ['comments', () => requestComments('n')],
  ['those who like a news', () => requestPraises('n')],
])('%s of one user: the store does not hear of it after the next has come', async (_what, ask) => {
  fakeHost({
    QzInstances: {
      tov_uc: { getCurrentUser: (ok) => ok('{"user_id":"u","org_id":"o"}') },
      tov_kitestack: { getServiceConfig: (_question, ok) => ok(JSON.stringify(ADDRESSES)) },
    },
  });
  const slow = later();
  const requests = fakeServices({ 'https:': [200, slow.promise] });
  const store = configureStore();
  const asked = store.dispatch(ask());
  await waitFor(() => expect(requests()).toHaveLength(1));
  store.dispatch({ type: 'USER_CHANGED' });
  const before = store.getState();
  const liked = { object_id: 'n', praised: true, uid: 'u' };
  slow.answer({ ...liked, count: 7, is_favorite: true, news: {}, items: [liked] });
  await asked;
  expect(store.getState()).toEqual(before);
});
