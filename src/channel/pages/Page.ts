import type { Section } from '../records';
import type { ChannelPageProps } from './ChannelPageProps';
import type { Variant } from './variants';

/** What all parts of a page know of it. It stays the same as long as the page stands. */
export interface Page extends ChannelPageProps {
  variant: Variant;
  /** Opens an address through the page's busy gate. */
  doElLimitFun: (address: string) => void;
}

/** What draws a section gets. */
export interface BlockProps {
  page: Page;
  section: Section;
}
