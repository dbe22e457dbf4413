import type { ScreenClass } from '#/navigator/types';
import { ClassicCardsShow } from './ClassicCardsShow';

export const cards: readonly ScreenClass[] = [ClassicCardsShow];
