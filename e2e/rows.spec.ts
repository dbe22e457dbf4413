import type { FrameLocator } from '@playwright/test';
import { expect, test } from './phone';

/* The gallery's list rows are 320 wide. */

const HEIGHTS = {
  ItemAvatarTitleButton: [66.5],
  ItemAvatarTitleTime: [66.5, 66.5, 66.5],
  ItemBigAvatar: [66.5, 66.5, 66.5],
  ItemDoubleSubtitle: [66.5, 66.5],
  ItemOnlyText: [44, 44],
  ItemPicTitleProgress: [66.5, 66.5, 66.5],
  ItemSearchResult: [34 + 66.5, 66.5 + 44],
  ItemSmallAvatar: [66, 66],
  ItemSmallIcon: [34 + 44, 44],
};

const LONG = /^这是一个很长/;

async function boxesIn(top: FrameLocator, kind: string, text: RegExp | string) {
  const texts = await top.getByTestId(kind).getByText(text).all();
  return Promise.all(
    texts.map((found) =>
      found.evaluate((node) => {
        const { width, right } = node.getBoundingClientRect();
        return { width, right };
      }),
    ),
  );
}

for (const os of ['Android', 'iOS']) {
  test(`list rows keep their measures whatever they show, on ${os}`, async ({ phone }) => {
    await phone.choose('系统', os);
    const { top } = phone;
    await phone.openShow('列表行');
    await expect(top.getByTestId('ItemSearchResult')).toBeVisible();

    for (const [kind, heights] of Object.entries(HEIGHTS)) {
      const [, ...rows] = await top.getByTestId(kind).locator('> *').all();
      const measure = () =>
        Promise.all(rows.map((row) => row.evaluate((node) => node.getBoundingClientRect().height)));
      await expect.poll(measure, kind).toEqual(heights);
    }

    const widths = async (kind: string) => (await boxesIn(top, kind, LONG)).map(({ width }) => width);
    expect(await widths('ItemSmallIcon')).toEqual([os === 'iOS' ? 242 : 260]);
    expect(await widths('ItemOnlyText')).toEqual([300, 260]);
    expect((await widths('ItemBigAvatar')).at(-1)).toBe(236);

    // A time stands at the end of its line, with a title or without.
    const [longTitled] = await boxesIn(top, 'ItemMultiLineSubtitle', '昨天');
    const [untitled] = await boxesIn(top, 'ItemMultiLineSubtitle', '刚刚');
    expect(untitled?.right).toBeCloseTo(Number(longTitled?.right), 1);

    // A found entry's department shows whole beside a long name, and ends with its column when it is too long.
    const [department] = await boxesIn(top, 'ItemSearchResult', '研发中心');
    const [, tooLong] = await boxesIn(top, 'ItemSearchResult', LONG);
    expect(department?.right).toBeCloseTo(Number(tooLong?.right), 1);
  });
}

test('a press tells its own callback only', async ({ phone }) => {
  const { top } = phone;
  await phone.openShow('列表行');
  await top.getByText('李雪').click();
  await expect(top.getByText(/^onItemClick .*"title":"李雪".*"id":7/)).toBeVisible();
  await top.getByRole('checkbox').first().click();
  await expect(top.getByText('onChecked false')).toBeVisible();
  await top.getByTestId('ItemOnlyText').getByRole('button').click();
  await expect(top.getByText(/^onIconPress/)).toBeVisible();
});
