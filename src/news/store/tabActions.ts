import { ActionTypes } from '../constants/ActionTypes';
import type { NewsThunk } from './configureStore';
import type { DropDownAction } from './dropDownButtion';
import type { SectionListAction, TabAction } from './sectionList';

/* The small changes of a news home: which tab shows, and what is folded out over it. `index` names the home. */

/** The home shows another tab now. */
export function onTabChanged(currentTabIndex: number, pageParentId: string, index: number): TabAction {
  return { type: ActionTypes.SECTION_TAB_CHANGED, currentTabIndex, pageParentId, index };
}

/** The home is to show another tab; it moves there and then reports it. */
export function onTabSelected(selectedTabIndex: number, pageParentId: string, index: number): TabAction {
  return { type: ActionTypes.SECTION_TAB_SELECTED, selectedTabIndex, pageParentId, index };
}

/** Unfolds the grid of all sections, or folds it up. */
export function toggleExpand(): DropDownAction {
  return { type: ActionTypes.TOGGLE_EXPAND };
}

export function imageTabStateCreator(payload: boolean, index: number): SectionListAction {
  return { type: ActionTypes.IMAGE_TAB_STATE_CHANGE, payload, index };
}

/** Opens the panel of covers where it is closed, and closes it where it is open. */
export function changeImageTabState(index: number): NewsThunk<void> {
  return (dispatch, getState) => {
    dispatch(imageTabStateCreator(!getState().sectionList[index]?.showImageTab, index));
  };
}
