import type { Section } from '../records';
import { isSameId } from '#/common/utils/isSameId';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';
import { awaitsRule } from './sectionRule';

export interface SectionsState {
  sections?: readonly Section[];
  sectionsLoadState: LoadStateValue;
  /** The sections as the load has brought them, without what came to them since. */
  loaded?: readonly Section[];
}

export function sections(
  state: SectionsState = { sectionsLoadState: LoadState.UNDEFINED },
  action: PageAction,
): SectionsState {
  switch (action.type) {
    case 'CHANGE_USER':
      // Rules recommend by the interests of one person.
      return {
        ...state,
        sections: state.sections?.map((section) =>
          section.recommendData ? { ...section, recommendData: undefined } : section,
        ),
      };
    case 'FETCH_SECTIONS':
      return { ...state, sectionsLoadState: action.sectionsLoadState };
    case 'RECEIVE_SECTIONS':
      // What was there stays when a reload fails.
      return { ...state, ...take(state, action.sections), sectionsLoadState: action.sectionsLoadState };
    case 'RECEIVE_SECTIONS_ONESHOT':
      return { ...take(state, action.sections), sectionsLoadState: action.sectionsLoadState };
    case 'RECEIVE_RECOMMEND_COURSES': {
      const { recommendCourses } = action;
      if (!recommendCourses) return state;
      const isItsOwn = ({ id }: Section) => isSameId(id, recommendCourses.sectionId);
      return {
        ...state,
        sections: state.sections?.map((section) =>
          isItsOwn(section) ? { ...section, recommendData: recommendCourses } : section,
        ),
      };
    }
    default:
      return state;
  }
}

/**
 * A load brings its sections again with each part that arrives. Those without a new part stay as they are, and so do
 * those of an older load whose rule is still to choose, or has failed to.
 */
function take(state: SectionsState, loaded: readonly Section[] | null) {
  if (!loaded) return undefined;
  const sections = loaded.map((section, index) => {
    if (section === state.loaded?.[index]) return state.sections?.[index] ?? section;
    const isShown = ({ id, type }: Section) => type === section.type && isSameId(id, section.id);
    return (awaitsRule(section) && state.sections?.find(isShown)) || section;
  });
  return { sections, loaded };
}
