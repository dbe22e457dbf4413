import { useCallback, useRef } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { addSubscriptionCategory } from '../home/subscription';
import type { NewsCategory } from '../records';
import { sameSender, useNewsStore } from '../store/configureStore';
import { addSubscriptionCategoryLocal } from '../store/sectionActions';
import { texts } from '../texts';

/** Shows a choice of sections in its home at once, and has the service keep the newest one. */
export function useSaving(index: number, bizContextId?: string) {
  const store = useNewsStore();
  const newest = useRef<readonly string[]>([]);
  const saved = useRef(Promise.resolve());
  return useCallback(
    (subscribed: readonly NewsCategory[]) => {
      const ids = subscribed.map(({ id }) => id).filter((id) => id !== '0');
      store.dispatch(addSubscriptionCategoryLocal(ids, index));
      newest.current = ids;
      const { scope_id: scopeId, scope_type: scopeType } = store.getState().mainPage.data[index] ?? {};
      const isSameSender = sameSender(store);
      // One after the other: of two on their way together, the older one could come last.
      saved.current = saved.current.then(async () => {
        if (newest.current !== ids || !(await isSameSender())) return;
        await addSubscriptionCategory(ids, { scopeId, scopeType }, bizContextId).catch(() =>
          Toast.show(texts.common.requestFail),
        );
      });
    },
    [store, index, bizContextId],
  );
}
