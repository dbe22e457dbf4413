import type { ScreenClass } from '#/navigator/types';
import { RowsShow } from './RowsShow';

export const rows: readonly ScreenClass[] = [RowsShow];
