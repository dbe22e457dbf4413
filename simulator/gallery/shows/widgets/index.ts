import type { ScreenClass } from '#/navigator/types';
import { ToolbarShow } from './ToolbarShow';

export const widgets: readonly ScreenClass[] = [ToolbarShow];
