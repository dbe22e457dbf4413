import type { ScreenClass } from '#/navigator/types';
import { CategoryShow } from './CategoryShow';

export const category: readonly ScreenClass[] = [CategoryShow];
