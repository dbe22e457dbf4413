import type { ScreenClass } from '#/navigator/types';
import { IconsShow } from './IconsShow';
import { MallCardsShow } from './MallCardsShow';
import { MallShow } from './MallShow';
import { MessagesShow } from './MessagesShow';

export const sections: readonly ScreenClass[] = [IconsShow, MessagesShow, MallShow, MallCardsShow];
