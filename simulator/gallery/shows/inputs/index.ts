import type { ScreenClass } from '#/navigator/types';

export const inputs: readonly ScreenClass[] = [];
