import { expect, test as base, type FrameLocator, type Locator, type Page } from '@playwright/test';

/** The simulated phone, as a person uses it. */
export class PhonePage {
  constructor(readonly page: Page) {}

  /** What the phone's top page shows, once it takes touches. */
  get top(): FrameLocator {
    return this.page.frameLocator('.page:not([inert], .arriving) iframe');
  }

  get log() {
    return this.page.getByLabel('日志');
  }

  async tapHome(name: string) {
    await this.page.locator('.home').getByRole('button', { name }).click();
  }

  /** Opens a page of the gallery. */
  async openShow(name: string) {
    await this.tapHome('控件库');
    await this.top.getByText(name, { exact: true }).click();
  }

  async open(address: string) {
    await this.page.getByLabel('页面地址').fill(address);
    await this.page.getByRole('button', { name: '打开', exact: true }).first().click();
  }

  async back() {
    await this.page.getByRole('button', { name: '返回键' }).click();
    // What comes back takes no touch until it rests.
    await this.page.locator('.page:not([inert], .arriving, .away), .home:not([inert], .arriving)').waitFor();
    await this.look();
  }

  /** Takes the time to see what has come. A tap on the same place that comes sooner is half a double tap. */
  async look() {
    await this.page.waitForTimeout(300);
  }

  /** Turns the wheel until the text has come into view. */
  async scrollTo(text: string | RegExp) {
    const target = this.top.getByText(text);
    await this.top.locator('#root').hover();
    await expect(async () => {
      await this.page.mouse.wheel(0, 500);
      // Lists keep what has just left the view, so a slow machine may scroll past it.
      expect(await target.count()).toBeGreaterThan(0);
    }).toPass({ intervals: [100] });
    await target.scrollIntoViewIfNeeded();
  }

  async choose(label: string, choice: string) {
    await this.page.getByRole('combobox', { name: label }).selectOption(choice);
  }
}

/** Waits until something stands still where it can be pressed. */
export const atRest = (target: Locator) => target.click({ trial: true });

/** A test with a phone; whatever the browser's console complains about fails it. */
export const test = base.extend<{ phone: PhonePage; complaints: string[] }>({
  complaints: async ({ page }, use) => {
    const complaints: string[] = [];
    page.on('console', (message) => {
      if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
    });
    page.on('pageerror', (error) => complaints.push(String(error)));
    await use(complaints);
    expect(complaints).toEqual([]);
  },
  phone: async ({ page, complaints: _ }, use) => {
    // One sample's cover is gone on purpose; as an empty picture it fails without a line in the console.
    await page.route('**/gone.png', (route) => route.fulfill({ contentType: 'image/png', body: '' }));
    await page.goto('/');
    await page.locator('.home').waitFor();
    await use(new PhonePage(page));
  },
});

export { expect };
