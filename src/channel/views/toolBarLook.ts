import { isIOS, isRTL } from '#/host/platform';
import { tabColorStyle } from '../constants/tabColorStyle';
import backIcon from '../res/ele_ic_back.png';
import backIconX from '../res/ele_ic_back_vod.png';
import backIconRTL from '../res/general_top_icon_back_normal_android.png';
import backIconRTLX from '../res/general_top_icon_back_normal_android_vod.png';

export function backPicture(isXUi?: boolean): number {
  if (isRTL()) return isXUi ? backIconRTLX : backIconRTL;
  return isXUi ? backIconX : backIcon;
}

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
