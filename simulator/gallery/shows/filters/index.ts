import type { ScreenClass } from '#/navigator/types';
import { FiltersShow } from './FiltersShow';
import { GateShow } from './GateShow';
import { TagLevelsShow } from './TagLevelsShow';

export const filters: readonly ScreenClass[] = [FiltersShow, TagLevelsShow, GateShow];
