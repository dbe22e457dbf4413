import type { NewsCategory } from '../records';
import type { Home } from '../store/sectionList';

type Sections = readonly NewsCategory[];

/** What a user sees of a home, and what there is besides. */
export interface Choice {
  /** In the order of the home's tabs, all news first. */
  subscribed: Sections;
  nonSubscribed: Sections;
  /** So many of those are on the page. */
  numberOfNonSubsOnScreen: number;
}

const STEP = 42;

const without = (sections: Sections, { id }: NewsCategory) => sections.filter((section) => section.id !== id);

export function choiceOf({ subscriptionList, sectionsMap }: Home): Choice {
  const nonSubscribed = subscriptionList.reduce(without, sectionsMap[0] ?? []);
  return { subscribed: subscriptionList, nonSubscribed, numberOfNonSubsOnScreen: STEP };
}

export function withSection(choice: Choice, section: NewsCategory): Choice {
  return {
    subscribed: [...choice.subscribed, section],
    nonSubscribed: without(choice.nonSubscribed, section),
    numberOfNonSubsOnScreen: choice.numberOfNonSubsOnScreen - 1,
  };
}

/** What was taken out can be put back first. */
export function withoutSection(choice: Choice, section: NewsCategory): Choice {
  // The second of two quick taps comes before the section has gone from the page.
  if (!choice.subscribed.includes(section)) return choice;
  return {
    subscribed: without(choice.subscribed, section),
    nonSubscribed: [section, ...choice.nonSubscribed],
    numberOfNonSubsOnScreen: choice.numberOfNonSubsOnScreen + 1,
  };
}

export function withMove(choice: Choice, from: number, to: number): Choice {
  const subscribed = [...choice.subscribed];
  subscribed.splice(to, 0, ...subscribed.splice(from, 1));
  return { ...choice, subscribed };
}

export function withMore(choice: Choice): Choice {
  return { ...choice, numberOfNonSubsOnScreen: choice.numberOfNonSubsOnScreen + STEP };
}
