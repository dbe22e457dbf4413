import { expect, test as base, type FrameLocator, type Page } from '@playwright/test';

/** The simulated phone, as a person uses it. */
export class PhonePage {
  constructor(readonly page: Page) {}

  /** What the phone's top page shows. */
  get top(): FrameLocator {
    return this.page.frameLocator('.page:not([inert]) iframe');
  }

  get log() {
    return this.page.getByLabel('日志');
  }

  async tapHome(name: string) {
    await this.page.locator('.home').getByRole('button', { name }).click();
  }

  async open(address: string) {
    await this.page.getByLabel('页面地址').fill(address);
    await this.page.getByRole('button', { name: '打开', exact: true }).first().click();
  }

  async back() {
    await this.page.getByRole('button', { name: '返回键' }).click();
  }

  async choose(label: string, choice: string) {
    await this.page.getByRole('combobox', { name: label }).selectOption(choice);
  }
}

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
    await page.goto('/');
    await page.locator('.home').waitFor();
    await use(new PhonePage(page));
  },
});

export { expect };
