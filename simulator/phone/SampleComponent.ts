import type { Word } from '../translate';
import type { HostTexts } from '../../src/host/contract';

/** All that the simulated phone and its host know of a component. */
export interface SampleComponent {
  id: string;
  name: Word;
  /** A picture in `page/res`. */
  picture: string;
  /** Pages to try. The home screen opens the first one. */
  pages: readonly { label: Word; address: string }[];
  /** Page names under which the host shows pages of its own. */
  hostPages?: readonly string[];
  /** The component's switches, as the host keeps them. */
  config?: Readonly<Record<string, unknown>>;
  /** Keys of the services that it is given addresses for, some with the path at which the service stands. */
  services?: readonly string[];
  /** Further keys, which stand for folders on the simulator's server. */
  folders?: Readonly<Record<string, string>>;
  /** What else it is told of its services. */
  serviceNames?: Readonly<Record<string, string>>;
  /** Host events that it listens to and that nothing in the simulator raises. */
  events?: readonly string[];
  /**
   * The host's own words, by language and package: all in English, in Chinese what a package does not say itself.
   */
  texts?: Readonly<Record<string, Readonly<Record<string, HostTexts>>>>;
}

/** Pages by their label; what stands there follows the component's id in the address. */
export function pagesOf(
  id: string,
  pages: Readonly<Partial<Record<Word, string>>>,
): SampleComponent['pages'] {
  return Object.entries(pages).map(([label, page]) => ({
    label: label as Word,
    address: `cmp://${id}/${page}`,
  }));
}
