import { expect, test } from '@playwright/test';
import type { Box } from './layOut';
import type { NativeView } from './NativeViews';
import { screenNamed } from './screens';
import { startPage } from './startPage';

/** Opens a page in a window of that name, and gives what tells how far down its texts stand. */
async function open(window: string, address: string, ...presses: string[]) {
  const screen = screenNamed(window);
  const page = startPage({ os: screen.os, screen, address });
  await page.settled();
  for (const text of presses) {
    await page.views.press(text);
    await page.settled();
  }
  return function topOf(text: string): number | undefined {
    const box = page.views.boxes.flatMap(withInner).findLast(({ view }) => textOf(view) === text);
    let top: number | undefined;
    if (box) page.views.places.measureInWindow(box.view, (_x, y) => (top = y));
    return top;
  };
}

const withInner = (box: Box): Box[] => [box, ...box.children.flatMap(withInner)];

const textOf = ({ name, props, children }: NativeView): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

for (const window of ['android-320', 'android-393', 'android-411', 'ios-390']) {
  test(`${window}: the panel of all tabs stands below the header, with three tabs in a row`, async () => {
    const topOf = await open(window, 'cmp://gallery/index', '5 个标签页', '全部栏目');
    expect(topOf('切换栏目')).toBeGreaterThan(window === 'ios-390' ? 88 : 44);
    expect(topOf('产品与设计3')).toBe(topOf('推荐1'));
    expect(topOf('AI4')).toBeGreaterThan(Number(topOf('推荐1')));
  });
}

for (const page of [
  'channelIndex',
  'channel?channel_id=course&toolbar=false',
  'resources?library_id=books&title=课程中心&toolbar=false',
]) {
  test(`ios: ${page} begins below the status bar`, async () => {
    const topOf = await open('ios-390', `cmp://com.qz.tov.component.ele-channel/${page}`);
    expect(topOf('课程中心')).toBeGreaterThan(44);
  });
}
