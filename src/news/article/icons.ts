import * as StaticColor from '#/common/views/base/StaticColor';

/*
 * Pictures of article pages. They stand in the page itself: a page of its own origin cannot load what lies in the app's
 * bundle.
 */

interface Look {
  color: string;
  background?: string;
  /** Room around the icon, on each side. */
  inset?: number;
}

function icon(shapes: string, { color, background = 'none', inset = 0 }: Look): string {
  const side = 24 + 2 * inset;
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="${-inset} ${-inset} ${side} ${side}" ` +
    `fill="none" stroke="${color}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">` +
    `<rect x="${-inset}" y="${-inset}" width="${side}" height="${side}" fill="${background}" stroke="none"/>${shapes}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg).replaceAll("'", '%27')}`;
}

const SMALL = { color: StaticColor.COLOR4 };
const BUBBLE = `<path d="M22 17a2 2 0 0 1-2 2H6.8a2 2 0 0 0-1.4.6l-2.2 2.2A.7.7 0 0 1 2 21.3V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2z"/>`;

export const ICONS = {
  // The same person as in the app's lists.
  avatar: icon('<g fill="#fff"><circle cx="12" cy="9" r="4.5"/><path d="M3 24a9 8.5 0 0 1 18 0z"/></g>', {
    color: 'none',
    background: '#9bd6ff',
  }),
  video: icon('<path d="M10 8.5l6 3.5-6 3.5z"/><circle cx="12" cy="12" r="10"/>', {
    color: StaticColor.COLOR7,
    background: StaticColor.COLOR1,
    inset: 40,
  }),
  reply: icon(`${BUBBLE}<path d="M7 11h10M7 15h6M7 7h8"/>`, SMALL),
  unreply: icon(`${BUBBLE}<path d="M2 2l20 20"/>`, { color: StaticColor.COLOR5 }),
  read: icon(
    '<path d="M2 12.3a1 1 0 0 1 0-.6 10.8 10.8 0 0 1 20 0 1 1 0 0 1 0 .6 10.8 10.8 0 0 1-20 0"/><circle cx="12" cy="12" r="3"/>',
    SMALL,
  ),
  hot: icon(
    '<path d="M12 3q1 4 4 6.5t3 5.5a1 1 0 0 1-14 0 5 5 0 0 1 1-3 1 1 0 0 0 5 0c0-2-1.5-3-1.5-5q0-2 2.5-4"/>',
    { color: StaticColor.COLOR13 },
  ),
};
