import { StyleSheet } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import type { MallCardItem } from './MallCardItem';
import { ResGallery } from './ResGallery';

const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test.each<[MallCardItem, string[]]>([
  [{}, ['图片', '0', '0', '免费']],
  [{ userlike_count: 99_999, total_download_count: 100_000 }, ['图片', '99999', '10w+', '免费']],
  [
    { userlike_count: 123_456, typeId: 'system_ebook', price: 0, display_amount: '¥0' },
    ['图片', '12.3w+', '免费'],
  ],
  [
    { name: 'A&amp;B&nbsp;&amp;&nbsp;&amp;lt;', labelCode: 'code_a' },
    ['获奖', '图片', 'A&B & &lt;', '0', '0', '免费'],
  ],
])('%j shows %j', (item, shown) => {
  render(<ResGallery columnNum={2} items={[item]} />);
  expect(texts()).toEqual(shown);
});

test.each([
  [{ price: 5, display_amount: '¥5.00' }, '¥5.00', '#ff5400'],
  [{ price: 5 }, 5, '#ff5400'],
  [{ display_amount: '¥5.00' }, '免费', '#5eb51a'],
])('%j costs %s', (item, text, color) => {
  render(<ResGallery columnNum={1} items={[item]} />);
  const price = screen.getAllByText(/./).at(-1);
  expect(price?.props.children).toBe(text);
  expect(StyleSheet.flatten(price?.props.style)).toMatchObject({ color });
});

test('a gallery fills its rows, and opens one resource at a time', () => {
  const goPage = jest.fn();
  fakeHost({ QzInstances: { tov_kitestack: { goPage } } });
  const items = ['甲', '乙', '丙'].map((name) => ({ name }));
  render(
    <>
      <ResGallery columnNum={2} rowNum={1} items={items} />
      <ResGallery columnNum={3} items={items} marketId="m" />
    </>,
  );
  expect(screen.getAllByText(/甲|乙|丙/)).toHaveLength(5);
  for (const card of screen.getAllByText(/甲|乙/)) fireEvent.press(card);
  expect(goPage).toHaveBeenCalledTimes(2);
});
