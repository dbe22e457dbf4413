import groupBy from 'lodash/groupBy';
import omit from 'lodash/omit';
import uniq from 'lodash/uniq';
import { asFlag, asNumber, asText, recordOf } from '#/host/json';
import type { ActionTypes } from '../constants/ActionTypes';
import type { ViewState } from '../list/ListState';
import type { NewsCategory, NewsClassification, Scope } from '../records';
import { texts } from '../texts';

/** What a news home is made of. */
export interface Home {
  /** The newest load: what an older one brings comes too late. */
  request: number;
  /** Until then the home's structure is on its way. */
  isFetchingComplete: boolean;
  ViewState: keyof typeof ViewState;
  dataType?: 'TYPE_SECTIONLIST' | 'TYPE_CLASSIFICATION';
  /** Each with the category that stands for all of its own first. */
  classifications: readonly NewsClassification[];
  /** All categories, as the service lists them; the tabs of a home that shows covers. */
  sectionsAllList: readonly NewsCategory[];
  /** The categories below each one, by its id. Those of the top level stand under "0", all news before them. */
  sectionsMap: Readonly<Record<string, readonly NewsCategory[]>>;
  /** What the user has chosen, all news first. Empty where that is no choice of theirs. */
  subscriptionList: readonly NewsCategory[];
  config: HomeConfig;
  /** The tab that each page of the home shows, by the page's parent key. */
  selectedTabIndex: Readonly<Record<string, number | undefined>>;
  /** The tab that shows now. */
  currentTabIndex?: number;
  /** The scope in which the home has found its news. */
  resultScope?: Required<Scope>;
  /** The panel with the covers of all sections is open. */
  showImageTab: boolean;
}

export const readHomeConfig = recordOf({
  /** "IMAGE" shows sections by their covers, anything else by their names. */
  style: asText,
  columns: asNumber,
  /** Users choose the categories that they see. */
  user_subscribe_flag: asFlag,
});

export type HomeConfig = NonNullable<ReturnType<typeof readHomeConfig>>;

/** The homes of the main page, by its tabs. */
export type SectionListState = Readonly<Record<number, Home | undefined>>;

type Types = typeof ActionTypes;

export type Structure =
  | { dataType: 'TYPE_CLASSIFICATION'; payload: readonly NewsClassification[] }
  | {
      dataType: 'TYPE_SECTIONLIST';
      payload: readonly NewsCategory[];
      config?: HomeConfig;
      subscriptionList?: readonly string[];
    };

export type TabAction =
  | {
      type: Types['SECTION_TAB_CHANGED'];
      currentTabIndex: number;
      pageParentId: string;
      index: number;
    }
  | { type: Types['SECTION_TAB_SELECTED']; selectedTabIndex: number; pageParentId: string; index: number };

export type SectionListAction =
  | { type: Types['REQUEST_SECTION_LIST']; request: number; index: number }
  | ({ type: Types['RECEIVE_SECTION_LIST']; request: number; index: number } & (Structure | { error: true }))
  | { type: Types['REQUEST_SCOPE_PARAM']; resultScope: Required<Scope>; index: number }
  | { type: Types['RECEIVE_SUBSCRIPTION_LIST']; subscriptionList: readonly string[]; index: number }
  | {
      type: Types['TOGGLE_CLASSIFICATION_SECTION_STATE'];
      classificationIndex: number;
      sectionId: string;
      index: number;
    }
  | { type: Types['IMAGE_TAB_STATE_CHANGE']; payload: boolean; index: number }
  | { type: Types['SECTION_LIST_UNMOUNT']; index?: number }
  | TabAction;

const NEW_HOME: Home = {
  request: 0,
  isFetchingComplete: false,
  ViewState: 'NORMAL',
  classifications: [],
  sectionsAllList: [],
  sectionsMap: {},
  subscriptionList: [],
  config: {},
  selectedTabIndex: {},
  showImageTab: false,
};

const TOP = '0';
/** Stands among the categories for the news of all of them. */
const ALL_NEWS: NewsCategory = { id: '0', name: texts.newsList.allTitle, parent_category_id: TOP };

/** The service may have an entry for all news, too. Only covers show that one. */
export const withoutAllNews = (categories: readonly NewsCategory[]) =>
  categories.filter(({ id }) => id !== ALL_NEWS.id);

export function sectionList(state: SectionListState = {}, action: SectionListAction): SectionListState {
  switch (action.type) {
    case 'REQUEST_SECTION_LIST': {
      const { request, index } = action;
      return { ...state, [index]: { ...NEW_HOME, ...state[index], request, isFetchingComplete: false } };
    }
    case 'SECTION_LIST_UNMOUNT':
      return action.index === undefined ? state : omit(state, action.index);
    default: {
      const { index = -1 } = action;
      const home = state[index];
      const next = home && change(home, action);
      return next === home ? state : { ...state, [index]: next };
    }
  }
}

function change(home: Home, action: SectionListAction): Home {
  switch (action.type) {
    case 'RECEIVE_SECTION_LIST':
      return action.request === home.request ? { ...home, isFetchingComplete: true, ...built(action) } : home;
    case 'REQUEST_SCOPE_PARAM':
      return { ...home, resultScope: action.resultScope };
    case 'RECEIVE_SUBSCRIPTION_LIST':
      return { ...home, subscriptionList: chosen(home.sectionsAllList, action.subscriptionList) };
    case 'TOGGLE_CLASSIFICATION_SECTION_STATE': {
      const { classificationIndex, sectionId } = action;
      const classifications = home.classifications.map((classification, position) =>
        position === classificationIndex ? selectIn(classification, sectionId) : classification,
      );
      return { ...home, classifications };
    }
    case 'SECTION_TAB_CHANGED': {
      const { currentTabIndex, pageParentId } = action;
      const selectedTabIndex = { ...home.selectedTabIndex, [pageParentId]: currentTabIndex };
      return { ...home, currentTabIndex, selectedTabIndex };
    }
    case 'SECTION_TAB_SELECTED': {
      const { selectedTabIndex, pageParentId } = action;
      return { ...home, selectedTabIndex: { ...home.selectedTabIndex, [pageParentId]: selectedTabIndex } };
    }
    case 'IMAGE_TAB_STATE_CHANGE':
      return { ...home, showImageTab: action.payload };
    default:
      return home;
  }
}

function built(structure: Structure | { error: true }): Partial<Home> {
  if ('error' in structure) return { ViewState: 'ERROR' };
  const ViewState = structure.payload.length > 0 ? 'NORMAL' : 'EMPTY';
  const { dataType } = structure;
  if (dataType === 'TYPE_CLASSIFICATION') return { ViewState, dataType, classifications: structure.payload };

  const { payload, config = {}, subscriptionList = [] } = structure;
  const sectionsMap = groupBy(withoutAllNews(payload), ({ parent_category_id = TOP }) => parent_category_id);
  const top = sectionsMap[TOP] ?? [];
  // A single category has all the news there are.
  if (top.length > 1) sectionsMap[TOP] = [ALL_NEWS, ...top];
  return {
    ViewState,
    dataType,
    config,
    sectionsMap,
    sectionsAllList: payload,
    subscriptionList: chosen(payload, subscriptionList),
  };
}

/** The categories with these ids, in their order, and all news before them. */
function chosen(all: readonly NewsCategory[], ids: readonly string[]): readonly NewsCategory[] {
  const sections = withoutAllNews(all);
  const found = uniq(ids).flatMap((id) => sections.find((section) => section.id === id) ?? []);
  return found.length > 0 ? [ALL_NEWS, ...found] : found;
}

function selectIn(classification: NewsClassification, sectionId: string): NewsClassification {
  const { categories = [] } = classification;
  return {
    ...classification,
    categories: categories.map((category) => ({ ...category, isSelected: category.id === sectionId })),
  };
}
