import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';

/** Gives what is in it a store of its own, which ends with it. */
export function OwnStore({ create, children }: { create: () => Store; children: ReactNode }) {
  const [store] = useState(create);
  return <Provider store={store}>{children}</Provider>;
}
