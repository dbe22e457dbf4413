import chatNormal from './res/general_bottom_icon_chat_normal.png';
import navigationTitleBg from './res/general_navigation_title_bg.png';
import backNormalAndroid from './res/general_top_icon_back_normal_android.png';
import backNormalIos from './res/general_top_icon_back_normal_ios.png';
import billNormal from './res/general_top_icon_bill_normal.png';
import collectionNormal from './res/general_top_icon_collection_normal.png';
import collectionPressed from './res/general_top_icon_collection_pressed.png';
import confirmNormal from './res/general_top_icon_confirm_normal.png';
import publishNormal from './res/general_top_icon_publish_normal.png';
import searchNormal from './res/general_top_icon_search_normal.png';
import shoppingcartNormal from './res/general_top_icon_shoppingcart_normal.png';
import shoppingcartPressed from './res/general_top_icon_shoppingcart_pressed.png';
import trashAndroid from './res/general_top_icon_trash_android.png';
import trashNormal from './res/general_top_icon_trash_normal.png';

/** The pictures of the skin by the file names under which the host's skins know them. */
export const skinPictures: Readonly<Record<string, number>> = {
  'general_bottom_icon_chat_normal.png': chatNormal,
  'general_navigation_title_bg.png': navigationTitleBg,
  'general_top_icon_back_normal_android.png': backNormalAndroid,
  'general_top_icon_back_normal_ios.png': backNormalIos,
  'general_top_icon_bill_normal.png': billNormal,
  'general_top_icon_collection_normal.png': collectionNormal,
  'general_top_icon_collection_pressed.png': collectionPressed,
  'general_top_icon_confirm_normal.png': confirmNormal,
  'general_top_icon_publish_normal.png': publishNormal,
  'general_top_icon_search_normal.png': searchNormal,
  'general_top_icon_shoppingcart_normal.png': shoppingcartNormal,
  'general_top_icon_shoppingcart_pressed.png': shoppingcartPressed,
  'general_top_icon_trash_android.png': trashAndroid,
  'general_top_icon_trash_normal.png': trashNormal,
};
