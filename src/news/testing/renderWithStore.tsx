import type { ReactElement } from 'react';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ActionTypes } from '../constants/ActionTypes';
import type { ConfigState } from '../store/config';
import { configureStore } from '../store/configureStore';

/** Shows a part of a page, in a component that is configured like this. */
export function renderWithStore(part: ReactElement, config: ConfigState = {}) {
  const store = configureStore();
  const known = { shareEnable: false, praiseEnable: false, collectEnable: false };
  const payload = { ...known, properties: {}, imageBaseURL: '', ...config };
  store.dispatch({ type: ActionTypes.CONFIG_INIT_ACTION, payload });
  render(<Provider store={store}>{part}</Provider>);
  return store;
}
