import type { ScreenClass } from '#/navigator/types';

export const category: readonly ScreenClass[] = [];
