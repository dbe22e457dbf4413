import type { ScreenClass } from '#/navigator/types';
import { InputsShow } from './InputsShow';

export const inputs: readonly ScreenClass[] = [InputsShow];
