import type { ScreenClass } from '#/navigator/types';
import { ElGallery } from '#/showwindow/ElGallery';
import { VElGallery } from '#/showwindow/VElGallery';
import { XElGallery } from '#/showwindow/XElGallery';
import { SubscribedWindowsShow } from './SubscribedWindowsShow';
import { windowsShow } from './WindowsShow';

export const windows: readonly ScreenClass[] = [
  windowsShow('经典橱窗', ElGallery, false),
  windowsShow('经典橱窗，新界面', ElGallery, true),
  windowsShow('V 橱窗', VElGallery, true),
  windowsShow('X 橱窗', XElGallery, false),
  SubscribedWindowsShow,
];
