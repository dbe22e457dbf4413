import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import { createStore, enhancer } from '#/common/store/store';
import { userKnown } from '#/host/user';
import { rootReducer } from './rootReducer';

export type NewsState = ReturnType<typeof rootReducer>;
export type NewsAction = Parameters<typeof rootReducer>[1];
export type NewsDispatch = ThunkDispatch<NewsState, undefined, NewsAction>;
/** An action that takes time, or looks at the store. Dispatching it gives its result. */
export type NewsThunk<Result> = ThunkAction<Result, NewsState, undefined, NewsAction>;

export const configureStore = () => createStore(rootReducer, undefined, enhancer);

export const useNewsDispatch = useDispatch.withTypes<NewsDispatch>();
export const useNewsSelector = useSelector.withTypes<NewsState>();
export const useNewsStore = useStore.withTypes<ReturnType<typeof configureStore>>();

/** Remembers who is there now. The operation that it gives tells later whether that is still the same user. */
export function sameUser(store: { getState: () => NewsState }): () => boolean {
  const { userChanges } = store.getState();
  return () => store.getState().userChanges === userChanges;
}

/** The same for what is about to be sent, which the next user would sign: the host may still be telling who that is. */
export function sameSender(store: { getState: () => NewsState }): () => Promise<boolean> {
  const isSameUser = sameUser(store);
  return async () => {
    await userKnown();
    return isSameUser();
  };
}

/** Work in the name of one user: what it tells the store after a change of user is for nobody. */
export function forUser<Result>(work: (tell: (action: NewsAction) => void) => Result): NewsThunk<Result> {
  return (dispatch, getState) => {
    const isThere = sameUser({ getState });
    return work((action) => {
      if (isThere()) dispatch(action);
    });
  };
}
