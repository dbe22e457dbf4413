import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Action, Store } from 'redux';

export interface OwnStoreProps<State, Known extends Action> {
  create: () => Store<State, Known>;
  children: ReactNode;
}

/** Gives what is in it a store of its own, which ends with it. */
export function OwnStore<State, Known extends Action>({ create, children }: OwnStoreProps<State, Known>) {
  const [store] = useState(create);
  return <Provider store={store}>{children}</Provider>;
}
