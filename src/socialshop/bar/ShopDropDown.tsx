import { StyleSheet, View } from 'react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { useTimers } from '#/common/utils/useTimers';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { ModalDropdown } from '#/common/views/widget/ModalDropdown';
import { isGuestMode, openLogIn } from '#/host/user';
import * as FontSize from '#/skin/FontSize';
import { openShopPage } from '../openShopPage';
import menuWhite from '../res/general_top_icon_bill_white_normal.png';
import address from '../res/social_mall_drop_icon_adress.png';
import order from '../res/social_mall_drop_icon_order.png';
import aftersale from '../res/social_mall_drop_icon_sale.png';
import classification from '../res/social_mall_drop_icon_shop.png';
import { texts } from '../texts';
import { FadingIcon } from './FadingIcon';

interface MenuRow {
  value: string;
  icon: number;
  page: string;
  isForUsers: boolean;
}

const { dropDownClassification, dropDownMyOrder, dropDownAddress, dropDownAftersale } =
  texts.SocialShopMainPage;
const ROWS: readonly MenuRow[] = [
  { value: dropDownClassification, icon: classification, page: 'categories', isForUsers: false },
  { value: dropDownMyOrder, icon: order, page: 'myOrder', isForUsers: true },
  { value: dropDownAddress, icon: address, page: 'addressList?isFromTarnik=1', isForUsers: true },
];
const AFTERSALE: MenuRow = { value: dropDownAftersale, icon: aftersale, page: 'aftersale', isForUsers: true };

/** The host's log-in page gives the menu so long to go. */
const LOG_IN_DELAY = 100;

export interface ShopDropDownProps {
  backgroundAlpha: number;
  isShowAftersale: boolean;
}

/** The menu of the shop's other pages. A guest who wants one that is for users only is led to the log-in. */
export function ShopDropDown({ backgroundAlpha, isShowAftersale }: ShopDropDownProps) {
  const runLater = useTimers();

  const select = async ({ page, isForUsers }: MenuRow) => {
    if (isForUsers && (await isGuestMode())) runLater(openLogIn, LOG_IN_DELAY);
    else openShopPage(page);
  };

  return (
    <ModalDropdown
      accessibilityLabel={texts.accessible.menu}
      dropdownStyle={styles.list}
      options={isShowAftersale ? [...ROWS, AFTERSALE] : ROWS}
      showsVerticalScrollIndicator={false}
      renderRow={({ value, icon }) => (
        <View style={styles.row}>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <QZText numberOfLines={1} style={styles.title}>
            {value}
          </QZText>
        </View>
      )}
      onSelect={(row) => {
        select(row).catch((error: unknown) => DebugLog.log('Nobody knows who uses the phone', error));
      }}
    >
      <FadingIcon
        white={menuWhite}
        skin="general_top_icon_bill_normal.png"
        backgroundAlpha={backgroundAlpha}
        style={styles.trigger}
      />
    </ModalDropdown>
  );
}

const styles = StyleSheet.create({
  // A finger needs more room than the icon takes.
  trigger: { marginVertical: 7, marginEnd: 10 },
  list: { width: 160, end: 10 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  icon: { width: 25, height: 25, marginStart: 15 },
  title: { flexShrink: 1, marginHorizontal: 15, fontSize: FontSize.CHARACTER14 },
});
