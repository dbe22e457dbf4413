import type { Id, Section } from '../records';
import type { ActionTypes } from './ActionTypes';
import { LoadState, type LoadStateValue } from './LoadState';

export interface SectionsState {
  sections?: readonly Section[] | null;
  sectionsLoadState: LoadStateValue;
}

type Types = typeof ActionTypes;

export type SectionsAction =
  | { type: Types['FETCH_SECTIONS']; channelId: Id; sectionsLoadState: LoadStateValue }
  | ({ type: Types['RECEIVE_SECTIONS']; channelId: Id } & Required<SectionsState>);

export function sections(
  state: SectionsState = { sectionsLoadState: LoadState.UNDEFINED },
  action: SectionsAction,
): SectionsState {
  const { sectionsLoadState } = action;
  switch (action.type) {
    case 'FETCH_SECTIONS':
      return { ...state, sectionsLoadState };
    case 'RECEIVE_SECTIONS':
      // What was there stays when a reload fails.
      return { sections: action.sections ?? state.sections, sectionsLoadState };
    default:
      return state;
  }
}
