import { Pressable, StyleSheet } from 'react-native';
import { Badge } from '#/common/views/widget/badge/Badge';
import * as FontSize from '#/skin/FontSize';
import { openShopPage } from '../openShopPage';
import cartWhite from '../res/general_top_icon_shoppingcart_white_normal.png';
import cartWhitePressed from '../res/general_top_icon_shoppingcart_white_pressed.png';
import { texts } from '../texts';
import { FadingIcon } from './FadingIcon';

export interface CartButtonProps {
  /** How much is in the cart. */
  unreadCount: number;
  backgroundAlpha: number;
}

export function CartButton({ unreadCount, backgroundAlpha }: CartButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={texts.accessible.cart}
      accessibilityValue={{ text: String(unreadCount) }}
      onPress={() => openShopPage('cart')}
    >
      {({ pressed }) => (
        <>
          <FadingIcon
            white={cartWhite}
            skin="general_top_icon_shoppingcart_normal.png"
            backgroundAlpha={backgroundAlpha}
            style={[styles.icon, pressed && styles.hidden]}
          />
          <FadingIcon
            white={cartWhitePressed}
            skin="general_top_icon_shoppingcart_pressed.png"
            backgroundAlpha={backgroundAlpha}
            style={[styles.icon, styles.over, !pressed && styles.hidden]}
          />
          {unreadCount ? <Badge value={unreadCount} style={styles.badge} countStyle={styles.count} /> : null}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  icon: { marginEnd: 10, marginVertical: 5 },
  over: { position: 'absolute' },
  hidden: { opacity: 0 },
  badge: {
    position: 'absolute',
    top: 0,
    end: 0,
    minWidth: 16,
    minHeight: 15,
    paddingVertical: 1,
    borderRadius: 10,
    backgroundColor: 'red',
  },
  count: { fontSize: FontSize.CHARACTER7 },
});
