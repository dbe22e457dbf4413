import type { ScreenClass } from '#/navigator/types';
import { tabsShow } from './TabsShow';

export const tabs: readonly ScreenClass[] = [3, 5, 12, 200].map(tabsShow);
