import type { NewsCategory, NewsClassification } from '../records';
import { entryOf } from '../store/entryOf';
import type { Home } from '../store/sectionList';

/* How a news home looks, as it follows from what it is made of. */

/** A page with its tab. */
export interface HomeTab extends NewsCategory {
  /** Whose news the page shows. */
  sectionId: string;
  /** What the tab's menu offers. */
  items: readonly NewsCategory[];
  /** By what name reports of use know it. */
  sectionName: string;
}

export interface HomeLayout {
  tabs: readonly HomeTab[];
  /** Tabs share its width, scroll, or have menus. Without a bar there is one page, or covers lead to the others. */
  bar?: 'shared' | 'scrolling' | 'expanding';
  /** What lies over the bar's end: the way to all sections at once, or to the choice of some. */
  button?: 'allSections' | 'subscription';
}

/** More of them do not fit on the screen side by side. */
const FEW_TABS = 4;

export const showsCovers = (home?: Home) => home?.config.style === 'IMAGE';

/** The sections that a home shows by their covers. */
export const coversOf = ({ subscriptionList, sectionsAllList }: Home) =>
  subscriptionList.length > 0 ? subscriptionList : sectionsAllList;

/** `parentKey` tells which page of the home it is: "0" for the first, else a category's, or `source`. */
export function layoutOf(home: Home, parentKey: string, source?: string): HomeLayout {
  const { dataType, classifications, sectionsMap, sectionsAllList, subscriptionList } = home;
  if (dataType === 'TYPE_CLASSIFICATION')
    return { tabs: classifications.map(classificationTab), bar: 'expanding' };
  if (showsCovers(home)) return { tabs: coversOf(home).map(coverTab) };

  const toTab = (category: NewsCategory): HomeTab => {
    const { id, name = '' } = category;
    const below = id === parentKey ? undefined : entryOf(sectionsMap, id);
    return { ...coverTab(category), items: below ?? [], sectionName: name };
  };
  const categories = (source ? sectionsAllList : entryOf(sectionsMap, parentKey)) ?? [];
  const hasLevels = !source && Object.keys(sectionsMap).length > 1;
  if (categories.length === 0) {
    const own = sectionsAllList.find(({ id }) => id === parentKey);
    return { tabs: [toTab(own ?? { id: parentKey })] };
  }
  if (categories.length === 1 && !hasLevels) return { tabs: categories.map(toTab) };

  const isChosen = parentKey === '0' && subscriptionList.length > 0;
  const isLong = categories.length > FEW_TABS;
  const tabs = (isChosen ? subscriptionList : categories).map(toTab);
  if (hasLevels) return { tabs, bar: 'expanding', button: isChosen ? 'subscription' : undefined };
  if (isChosen) return { tabs, bar: 'scrolling', button: 'subscription' };
  return isLong ? { tabs, bar: 'scrolling', button: 'allSections' } : { tabs, bar: 'shared' };
}

function coverTab(category: NewsCategory): HomeTab {
  return { ...category, sectionId: category.id, items: [], sectionName: '' };
}

function classificationTab({ id, title, url, categories = [] }: NewsClassification): HomeTab {
  const sectionId = categories.find(({ isSelected }) => isSelected)?.id ?? '';
  return { id, name: title, url, sectionId, items: categories, sectionName: '' };
}
