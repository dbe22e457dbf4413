import type { ScreenClass } from '#/navigator/types';

export const cards: readonly ScreenClass[] = [];
