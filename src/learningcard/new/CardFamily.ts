import type { ComponentType } from 'react';
import type { CardProps } from './CardProps';
import type { Look } from './looks';

export interface LayoutProps {
  look: Look;
  card: CardProps;
}

/** A kind of card, in each layout that a list can have. */
export interface CardFamily {
  Row: ComponentType<LayoutProps>;
  /** One of four cells side by side on a tablet. */
  Pad: ComponentType<LayoutProps>;
  /** One of two cells side by side. */
  Column: ComponentType<LayoutProps>;
}
