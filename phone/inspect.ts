import { findFlaws } from './findFlaws';
import { openPage, type PageOptions } from './startPage';

/** The smallest phone, two widths whose pixels do not add up, and a phone that reads from right to left. */
export const WINDOWS = [
  'ios-320',
  'android-393',
  'android-411',
  'ios-390+rtl',
  'android-320+1.35',
  'ios-320+1.35',
];

/** Opens a page, presses the texts in turn, and says what is wrong with what shows then. */
export async function inspect(options: PageOptions, ...presses: string[]): Promise<string[]> {
  const { errors, warnings, views } = await openPage(options, presses);
  const flaws = views.texts.length > 0 ? findFlaws(views) : ['The page is blank'];
  return [...errors, ...warnings, ...flaws].map((flaw) => `${[options.on, ...presses].join(' ')}: ${flaw}`);
}
