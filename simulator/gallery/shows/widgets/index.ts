import type { ScreenClass } from '#/navigator/types';

export const widgets: readonly ScreenClass[] = [];
