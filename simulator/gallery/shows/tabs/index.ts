import type { ScreenClass } from '#/navigator/types';

export const tabs: readonly ScreenClass[] = [];
