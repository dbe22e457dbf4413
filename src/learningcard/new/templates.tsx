import { app } from './app';
import type { CardFamily } from './CardFamily';
import type { CardProps } from './CardProps';
import { community } from './community';
import { course } from './course';
import { exam } from './exam';
import type { Look } from './looks';

/* Every kind of card in every look, under the names by which they are known. */

function template({ Row, Pad, Column }: CardFamily, look: Look) {
  return function Card(card: CardProps) {
    if (look === 'x' && card.isColumn) return <Column look={look} card={card} />;
    if ((look === 'base' || look === 'toc') && card.isPad) return <Pad look={look} card={card} />;
    return <Row look={look} card={card} />;
  };
}

export const ElCardTempBNew = template(course, 'base');
export const TElCardTempBNew = template(course, 'toc');
export const VElCardTempBNew = template(course, 'v');
export const XElCardTempBNew = template(course, 'x');

export const ElCardTempCNew = template(exam, 'base');
export const TElCardTempCNew = template(exam, 'toc');
export const VElCardTempCNew = template(exam, 'v');
export const XElCardTempCNew = template(exam, 'x');

export const ElCardTempDNew = template(app, 'base');
export const TElCardTempDNew = template(app, 'toc');
export const VElCardTempDNew = template(app, 'v');
export const XElCardTempDNew = template(app, 'x');

export const ElCardTempENew = template(community, 'base');
export const TElCardTempENew = template(community, 'toc');
export const VElCardTempENew = template(community, 'v');
export const XElCardTempENew = template(community, 'x');
