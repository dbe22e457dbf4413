import { backPicture } from '#/common/views/widget/backPicture';
import { isIOS, isRTL } from '#/host/platform';
import { tabColorStyle } from '../constants/tabColorStyle';

/** What the tool bars of all the channel's pages have in common. */
export function toolBarLook(showBack: boolean, isXUi?: boolean) {
  const isCentred = !showBack || isXUi || isIOS() || isRTL();
  return {
    navIcon: showBack ? backPicture(isXUi) : null,
    titleAlign: isCentred ? 'center' : 'left',
    titleColor: tabColorStyle.toolbarTitleColor,
    style: { backgroundColor: tabColorStyle.toolbarBg },
  } as const;
}
