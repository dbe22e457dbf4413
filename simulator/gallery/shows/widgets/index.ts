import type { ScreenClass } from '#/navigator/types';
import { BannerShow } from './BannerShow';
import { OverlaysShow } from './OverlaysShow';
import { SmallWidgetsShow } from './SmallWidgetsShow';
import { ToolbarShow } from './ToolbarShow';

export const widgets: readonly ScreenClass[] = [ToolbarShow, SmallWidgetsShow, OverlaysShow, BannerShow];
