import { State } from '#/common/store/State';
import { getRankPage } from '../api';
import type { RankPage } from '../records';
import { createRanksStore } from './configureStore';
import { loadRanks } from './ranks';

jest.mock('../api', () => ({ ...jest.requireActual('../api'), getRankPage: jest.fn() }));

const ACCESS = { host: '', userHost: '', appKey: '', bizType: '' };
const people = (...uids: string[]) => uids.map((uid) => ({ uid }));

function openStore() {
  const { dispatch, getState } = createRanksStore();
  const ranks = () => getState().ranks;
  /** Asks for a page. What it gives answers the question, or lets it fail. */
  const ask = (rank_id: string, start: number) => {
    let settle = (_page?: RankPage) => {};
    const answer = new Promise<RankPage>((resolve, reject) => {
      settle = (page) => (page ? resolve(page) : reject(new Error()));
    });
    jest.mocked(getRankPage).mockReturnValueOnce(answer);
    dispatch(loadRanks(ACCESS, { rank_id, tag: 'week', level: 1, start }));
    return async (page?: RankPage) => {
      settle(page);
      await answer.catch(() => {});
    };
  };
  return { ask, ranks };
}

test('pages line up, and nothing of one leaderboard shows under the name of another', async () => {
  const { ask, ranks } = openStore();
  const me = { uid: 'me' };
  await ask('hours', 1)({ data: people('a', 'b'), total: 3, user_info: me });
  const answerLate = ask('hours', 3);
  const failLate = ask('hours', 3);
  const answer = ask('stars', 1);
  expect(ranks()).toEqual({
    query: expect.objectContaining({ rank_id: 'stars' }),
    loadState: State.LOADING,
  });
  await answerLate({ data: people('c') });
  await answer({ data: people('x'), total: 2, user_info: me });
  await failLate();
  const stars = { data: people('x'), isLastPage: false, loadState: State.SUCCESS };
  expect(ranks()).toMatchObject(stars);

  await ask('stars', 2)({ data: people('y'), total: 2 });
  expect(ranks()).toMatchObject({ data: people('x', 'y'), user_info: me, isLastPage: true });
});

test.each<[number, number | undefined, boolean]>([
  [10, undefined, false],
  [9, undefined, true],
  [10, 10, true],
  [9, 20, false],
  [0, 20, true],
])('a first page of %i among %p is the last one: %p', async (length, total, isLastPage) => {
  const { ask, ranks } = openStore();
  await ask('hours', 1)({ data: Array.from({ length }, () => ({})), total });
  expect(ranks().isLastPage).toBe(isLastPage);
});
