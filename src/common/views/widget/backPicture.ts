import { isRTL } from '#/host/platform';
import backIcon from './res/ele_ic_back.png';
import backIconX from './res/ele_ic_back_vod.png';
import backIconRTL from './res/general_top_icon_back_normal_android.png';
import backIconRTLX from './res/general_top_icon_back_normal_android_vod.png';

/** The back arrow of tool bars, which draw their icon as it is, for the reading direction. */
export function backPicture(isXUi?: boolean): number {
  if (isRTL()) return isXUi ? backIconRTLX : backIconRTL;
  return isXUi ? backIconX : backIcon;
}
