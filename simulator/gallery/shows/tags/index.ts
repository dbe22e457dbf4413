import type { ScreenClass } from '#/navigator/types';
import { TagFiltersShow } from './TagFiltersShow';

export const tags: readonly ScreenClass[] = [TagFiltersShow];
