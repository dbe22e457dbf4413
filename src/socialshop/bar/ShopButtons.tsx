import { StyleSheet, View } from 'react-native';
import { useAnswer } from '#/common/utils/useAnswer';
import { getComponentConfig } from '#/host/kitestack';
import { COMPONENT_ID } from '../COMPONENT_ID';
import { CartButton, type CartButtonProps } from './CartButton';
import { SearchMenu } from './SearchMenu';
import { ShopDropDown } from './ShopDropDown';

/** What stands on the right of the shop's bar. */
export function ShopButtons({ unreadCount, backgroundAlpha }: CartButtonProps) {
  const { enableCart, enableAftersale } = useSwitches();
  return (
    <View style={styles.buttons}>
      <SearchMenu backgroundAlpha={backgroundAlpha} />
      {enableCart ? <CartButton unreadCount={unreadCount} backgroundAlpha={backgroundAlpha} /> : null}
      <ShopDropDown backgroundAlpha={backgroundAlpha} isShowAftersale={enableAftersale} />
    </View>
  );
}

const askSwitches = () => getComponentConfig(COMPONENT_ID);

/** What the host lets the shop offer; nothing before the host has told. */
function useSwitches() {
  const switches = useAnswer(askSwitches);
  return {
    enableCart: switches !== undefined && !isOff(switches.enableCart),
    enableAftersale: switches !== undefined && !isOff(switches.enableAftersale),
  };
}

const isOff = (value: unknown) => value === false || value === 'false';

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center' } });
