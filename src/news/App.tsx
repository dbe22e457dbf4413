import { useEffect, type ComponentType } from 'react';
import { OwnStore } from '#/common/store/OwnStore';
import { followUser } from '#/host/user';
import { EventType } from './constants/EventType';
import { emit } from './events';
import { initConfig } from './store/configActions';
import { configureStore, useNewsDispatch } from './store/configureStore';

/** Gives all screens of the component's stack one store, which knows the configuration, and tells them of log-ins. */
export function withNewsStore(generateRoot: () => ComponentType): () => ComponentType {
  return () => {
    const Stack = generateRoot();
    return function App() {
      return (
        <OwnStore create={configureStore}>
          <Start />
          <Stack />
        </OwnStore>
      );
    };
  };
}

function Start() {
  const dispatch = useNewsDispatch();
  useEffect(() => void dispatch(initConfig()), [dispatch]);
  useEffect(
    () =>
      followUser(({ isLoggedIn, isOther, wasGuest }) => {
        if (isOther) dispatch({ type: 'USER_CHANGED', wasGuest });
        emit(EventType.LOGIN_STATE_CHANGE, isLoggedIn, isOther);
      }),
    [dispatch],
  );
  return null;
}
