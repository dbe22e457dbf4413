import type { Word } from '../translate';
import type { LangComponent as appmarket } from '../../src/appmarket/texts';
import type { LangComponent as channel } from '../../src/channel/texts';
import type { texts as common } from '../../src/common/texts';
import type { texts as groupstick } from '../../src/groupstick/texts';
import type { Lang as learningcard } from '../../src/learningcard/texts';
import type { texts as news } from '../../src/news/texts';
import type { LangComponent as rank } from '../../src/rank/texts';
import type { LangComponent as showwindow } from '../../src/showwindow/texts';
import type { texts as socialshop } from '../../src/socialshop/texts';
import type { LangComponent as subscription } from '../../src/subscription/texts';
import type { LangComponent as tabview } from '../../src/tabview/texts';
import type { Lang as tag } from '../../src/tag/texts';

/** The words of the packages. The host has its own for all of them: the compiler names those that it lacks. */
interface HostWords {
  'app-market': typeof appmarket;
  'el-channel-rn': Omit<typeof channel, 'isZh'>;
  'el-learningcard-rn': typeof learningcard;
  'el-rank-rn': typeof rank;
  'el-showwindow-rn': typeof showwindow;
  'el-subscription-rn': Omit<typeof subscription, 'isZh'>;
  'el-tabview-rn': typeof tabview;
  'el-tag-rn': typeof tag;
  IMGroupStick: typeof groupstick;
  gallery: Readonly<Record<string, string>>;
  'qz-common': typeof common;
  rnnews: typeof news;
  socialshop: typeof socialshop;
}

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
  texts?: Readonly<Record<string, Partial<HostWords>>>;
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
