import { fakeServices } from '#/common/testing/fakeServices';
import { fakeHost } from '#/host/testing/fakeHost';
import { getCommentInfos } from '../comment/CommentInfo';
import { mountComment, requestComments, requestCommentsIfNeed, unMountComment } from './commentActions';
import { configureStore } from './configureStore';

const page = (newest: number, size: number, count: number) =>
  [
    200,
    {
      count,
      items: Array.from({ length: size }, (_, index) => ({
        id: `c${newest - index}`,
        cmt_id: newest - index,
      })),
    },
  ] as const;

function start(services: Parameters<typeof fakeServices>[0]) {
  fakeHost({
    QzInstances: {
      tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"interaction_url":"https://interaction"}') },
    },
  });
  const requests = fakeServices(services);
  const store = configureStore();
  return { store, requests, held: (newsId = 'n') => store.getState().comment.byIds[newsId] };
}

test('comments go on below the last one that is held; without a page the newest fifteen stay', async () => {
  const { store, requests, held } = start({ 'max_cmt_id=26': page(25, 10, 25), 'NEWS/n': page(40, 15, 25) });
  store.dispatch(mountComment('n'));
  const first = store.dispatch(requestComments('n', true, true, 'context'));
  expect(held()).toMatchObject({ contentState: 'FIRSTLOADING', isLoading: true });
  await Promise.all([first, store.dispatch(requestComments('n', true))]);
  expect(held()).toMatchObject({ contentState: 'NORMAL', footerState: 'NORMAL' });
  await store.dispatch(requestComments('n', false));
  expect(held()).toMatchObject({ footerState: 'NO_MORE', ViewState: 'NORMAL' });
  expect(held()?.items).toHaveLength(25);

  const list = 'https://interaction/comments/list/toobj/NEWS/n?$count=true&$limit=15';
  expect(requests().map(({ address }) => address)).toEqual([list, `${list}&max_cmt_id=26`]);
  expect(requests()[0]).toMatchObject({ headers: { _jol_biz_context: 'context' } });

  store.dispatch(unMountComment('n'));
  expect(held()?.items.map(({ id }) => id)).toEqual(
    Array.from({ length: 15 }, (_, index) => `c${40 - index}`),
  );
  expect(held()).toMatchObject({ contentState: 'FIRSTLOADING', footerState: 'DISABLE' });
  await store.dispatch(requestCommentsIfNeed('n'));
  expect(requests()).toHaveLength(2);
});

test('a next page that comes when its screen has closed leaves no gap in the list of another', async () => {
  const { store, held } = start({ 'max_cmt_id=26': page(25, 15, 50), 'NEWS/n': page(40, 15, 50) });
  store.dispatch(mountComment('n'));
  await store.dispatch(requestComments('n', true, true));
  const late = store.dispatch(requestComments('n', false));
  store.dispatch(unMountComment('n'));
  store.dispatch(mountComment('n'));
  await late;
  expect(held()?.items).toHaveLength(15);
});

test('an older answer that was on its way neither takes away what was sent nor brings back what was deleted', async () => {
  const { store, held } = start({ 'NEWS/n': page(40, 15, 16) });
  store.dispatch(mountComment('n'));
  const first = store.dispatch(requestComments('n', true, true));
  const comments = getCommentInfos([{ id: 'c41', cmt_id: 41 }]) ?? [];
  const add = () => store.dispatch({ type: 'COMMENT_ADD_NEW_ACTION', newsId: 'n', comments });
  add();
  await first;
  // The answer to the sending may come last.
  add();
  expect(
    held()
      ?.items.slice(0, 2)
      .map(({ id }) => id),
  ).toEqual(['c41', 'c40']);
  expect(held()?.footerState).toBe('NORMAL');

  const refresh = store.dispatch(requestComments('n', true));
  store.dispatch({ type: 'COMMENT_DELETE_SUCCEED_ACTION', newsId: 'n', commentId: 'c40' });
  await refresh;
  expect(held()?.items[0]?.id).toBe('c39');
});

test('a news may have an id that all records know', async () => {
  const { store, held } = start({ 'comments/list': page(1, 1, 1) });
  await store.dispatch(requestCommentsIfNeed('constructor'));
  expect(held('constructor')?.items).toHaveLength(1);
});

test('of more than a hundred news those that were looked at long ago are forgotten', () => {
  const { store, held } = start({});
  store.dispatch(mountComment('open'));
  for (let index = 0; index < 100; index += 1) store.dispatch(mountComment(`n${index}`));
  expect(held('open')).toBeUndefined();
  expect(held('n0')).toBeDefined();
  expect(store.getState().comment.allIds).toHaveLength(100);
});
