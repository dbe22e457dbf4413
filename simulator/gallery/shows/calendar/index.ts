import type { ScreenClass } from '#/navigator/types';
import { CalendarShow } from './CalendarShow';

export const calendar: readonly ScreenClass[] = [CalendarShow];
