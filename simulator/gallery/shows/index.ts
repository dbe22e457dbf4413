import type { ScreenClass } from '#/navigator/types';
import { calendar } from './calendar';
import { cards } from './cards';
import { category } from './category';
import { filters } from './filters';
import { inputs } from './inputs';
import { market } from './market';
import { rows } from './rows';
import { sections } from './sections';
import { shell } from './shell';
import { tabs } from './tabs';
import { tags } from './tags';
import { widgets } from './widgets';
import { windows } from './windows';

/** The gallery's screens, in the order of its list. */
export const SHOWS: readonly ScreenClass[] = [
  ...shell,
  ...widgets,
  ...tabs,
  ...inputs,
  ...rows,
  ...category,
  ...calendar,
  ...cards,
  ...windows,
  ...filters,
  ...sections,
  ...tags,
  ...market,
];
