import { keep } from '#/common/utils/storage';
import { getScopeIdAndType } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { fetchClassificationSections, fetchHomeSections } from '../home/homeStructure';
import { toCommonError } from '../list/CommonError';
import type { Scope } from '../records';
import { texts } from '../texts';
import type { NewsThunk } from './configureStore';
import type { SectionListAction } from './sectionList';

/* What the news homes are made of. `index` names a home by its tab on the main page. */

interface HomeQuestion {
  index: number;
  /** As far as the page knows it. */
  scope: Scope;
  bizContextId?: string;
  /** The name of a classification: the home shows that one alone. */
  source?: string;
}

let requests = 0;

/** Loads the structure of a home. Rejects with what to tell the user, if the home still waits for it. */
export function fetchSectionList(question: HomeQuestion): NewsThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { index, scope, bizContextId, source } = question;
    requests += 1;
    const load = { request: requests, index };
    const isWanted = () => getState().sectionList[index]?.request === load.request;
    dispatch({ type: ActionTypes.REQUEST_SECTION_LIST, ...load });
    try {
      const resultScope = await getScopeIdAndType(scope);
      if (!isWanted()) return;
      // The lists of the home's tabs ask for news of the same scope.
      dispatch({ type: ActionTypes.REQUEST_SCOPE_PARAM, resultScope, index });
      const resolved = { scope: resultScope, bizContextId };
      const structure = await (source
        ? fetchClassificationSections(source, resolved)
        : fetchHomeSections(resolved, scope, isWanted));
      if (!isWanted()) return;
      // The page of a news finds the names of categories there.
      if (structure.dataType === 'TYPE_SECTIONLIST') void keep('sectionList', structure.payload);
      dispatch({ type: ActionTypes.RECEIVE_SECTION_LIST, ...load, ...structure });
    } catch (failure) {
      const error = await toCommonError(failure, texts.newsSection.requestFail);
      if (!isWanted()) return;
      dispatch({ type: ActionTypes.RECEIVE_SECTION_LIST, ...load, error: true });
      throw error;
    }
  };
}

/** Shows at once what the user has chosen. */
export function addSubscriptionCategoryLocal(
  subscriptionList: readonly string[],
  index: number,
): SectionListAction {
  return { type: ActionTypes.RECEIVE_SUBSCRIPTION_LIST, subscriptionList, index };
}

/** A classification shows another one of its categories. */
export function toggleClassificationSectionState(
  classificationIndex: number,
  sectionId: string,
  index: number,
): SectionListAction {
  return { type: ActionTypes.TOGGLE_CLASSIFICATION_SECTION_STATE, classificationIndex, sectionId, index };
}

export function unMountSectionList(index: number): SectionListAction {
  return { type: ActionTypes.SECTION_LIST_UNMOUNT, index };
}
