import type { ScreenClass } from '#/navigator/types';
import { MarketShow } from './MarketShow';

export const market: readonly ScreenClass[] = [MarketShow];
