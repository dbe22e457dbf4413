import type { ActionTypes } from '../constants/ActionTypes';
import type { TabAction } from './sectionList';

/** The grid of all sections that folds out over the tabs of a home. */
export interface DropDownState {
  isExpand: boolean;
  /** The tab that the home shows. */
  currentTabIndex: number;
}

export type DropDownAction = { type: (typeof ActionTypes)['TOGGLE_EXPAND'] } | TabAction;

export function dropDownButtion(
  state: DropDownState = { isExpand: false, currentTabIndex: 0 },
  action: DropDownAction,
): DropDownState {
  switch (action.type) {
    case 'TOGGLE_EXPAND':
      return { ...state, isExpand: !state.isExpand };
    case 'SECTION_TAB_CHANGED':
      return { ...state, currentTabIndex: action.currentTabIndex };
    default:
      return state;
  }
}
