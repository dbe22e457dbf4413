import type { ScreenClass } from '#/navigator/types';
import { CmpShow } from './CmpShow';
import { FirstDataShow } from './FirstDataShow';
import { HeaderShow } from './HeaderShow';
import { NavBarShow } from './NavBarShow';
import { PanelsShow } from './PanelsShow';
import { RequestShow } from './RequestShow';
import { WebShow } from './WebShow';
import { WrapperShow } from './WrapperShow';

export const shell: readonly ScreenClass[] = [
  FirstDataShow,
  RequestShow,
  PanelsShow,
  HeaderShow,
  NavBarShow,
  WrapperShow,
  WebShow,
  CmpShow,
];
