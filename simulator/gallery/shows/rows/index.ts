import type { ScreenClass } from '#/navigator/types';
import { ChoicesShow } from './ChoicesShow';
import { DialogsShow } from './DialogsShow';
import { ListsShow } from './ListsShow';
import { PartsShow } from './PartsShow';
import { RowsShow } from './RowsShow';

export const rows: readonly ScreenClass[] = [RowsShow, DialogsShow, ChoicesShow, ListsShow, PartsShow];
