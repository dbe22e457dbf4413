import type { ScreenClass } from '#/navigator/types';
import { HeaderShow } from './HeaderShow';

export const shell: readonly ScreenClass[] = [HeaderShow];
