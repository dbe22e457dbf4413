import type { ScreenClass } from '#/navigator/types';

export const calendar: readonly ScreenClass[] = [];
