import bg1 from '../res/bg1.png';
import bg2 from '../res/bg2.png';
import type { CardProps } from './CardProps';

/** The picture that a record names for itself while it has no cover; a page may have its own ones. */
export function placeholderOf(card: CardProps, person: number): number | undefined {
  switch (card.image04) {
    case 'icon_bg_book':
      return card.imageBg1 ?? bg1;
    case 'icon_bg_file':
      return card.imageBg2 ?? bg2;
    case 'icon_bg_user':
      return card.imageBg3 ?? person;
    default:
      return undefined;
  }
}
