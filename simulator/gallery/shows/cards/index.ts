import type { ScreenClass } from '#/navigator/types';
import { ClassicCardsShow } from './ClassicCardsShow';
import { NewCardsShow } from './NewCardsShow';

export const cards: readonly ScreenClass[] = [NewCardsShow, ClassicCardsShow];
