import type { ScreenClass } from '#/navigator/types';

export const rows: readonly ScreenClass[] = [];
