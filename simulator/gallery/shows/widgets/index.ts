import type { ScreenClass } from '#/navigator/types';
import { OverlaysShow } from './OverlaysShow';
import { SmallWidgetsShow } from './SmallWidgetsShow';
import { ToolbarShow } from './ToolbarShow';

export const widgets: readonly ScreenClass[] = [ToolbarShow, SmallWidgetsShow, OverlaysShow];
