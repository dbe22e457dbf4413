import { findFlaws } from './findFlaws';
import { startPage } from './startPage';

// The smallest phone, two widths whose pixels do not add up, and a page from right to left.
const WINDOWS = ['ios-320', 'android-393', 'android-411', 'ios-390+rtl'];

/** Opens a page in telling windows, presses the texts in turn, and says what is wrong in which of them. */
export async function inspect(address: string, ...presses: string[]): Promise<string[]> {
  const found = WINDOWS.map(async (on) => {
    const page = startPage({ on, address });
    await page.settled();
    for (const text of presses) {
      await page.views.press(text);
      await page.settled();
    }
    const { texts } = page.views;
    const flaws = texts.length > 0 ? findFlaws(page.views) : ['The page is blank'];
    return [...page.errors, ...page.warnings, ...flaws].map((flaw) => `${on}: ${flaw}`);
  });
  return (await Promise.all(found)).flat();
}
