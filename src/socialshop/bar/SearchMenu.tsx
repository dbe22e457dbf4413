import { StyleSheet, TouchableOpacity } from 'react-native';
import { openShopPage } from '../openShopPage';
import searchWhite from '../res/general_top_icon_search_white_normal.png';
import { texts } from '../texts';
import { FadingIcon } from './FadingIcon';

export function SearchMenu({ backgroundAlpha }: { backgroundAlpha: number }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={texts.accessible.search}
      style={styles.button}
      onPress={() => openShopPage('goodsSearchResult')}
    >
      <FadingIcon
        white={searchWhite}
        skin="general_top_icon_search_normal.png"
        backgroundAlpha={backgroundAlpha}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { paddingVertical: 7, paddingStart: 4, paddingEnd: 6 } });
