import { StyleSheet, TouchableOpacity } from 'react-native';
import { encodeAddress } from '#/common/utils/encode';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { isRTL } from '#/host/platform';
import back from '#/navigator/res/general_top_icon_back_normal.png';
import * as FontSize from '#/skin/FontSize';
import { openShopPage } from '../openShopPage';
import type { Zone } from '../records';
import { texts } from '../texts';

/** The name of a zone, which leads to all goods under the zone's tag, where it has one. */
export function ZoneHeader({ zone: { id, title = '' } }: { zone: Zone }) {
  const open = () => openShopPage(`tagDetail?tagId=${id}&title=${encodeAddress(title)}`);
  return (
    // Screen readers find the heading and the button in it.
    <TouchableOpacity
      accessible={false}
      focusable={false}
      disabled={!id}
      style={styles.header}
      onPress={open}
    >
      <QZText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </QZText>
      {id ? (
        <TouchableOpacity accessibilityRole="button" style={styles.more} onPress={open}>
          <QZText style={styles.tagMore}>{texts.SocialShopMainPage.tagMore}</QZText>
          <Image source={back} style={[styles.arrow, isRTL() ? null : styles.turned]} />
        </TouchableOpacity>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    minHeight: 35.5,
    paddingHorizontal: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR10,
    backgroundColor: StaticColor.COLOR7,
  },
  title: { flexShrink: 1, fontSize: FontSize.CHARACTER5 },
  more: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto' },
  tagMore: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  arrow: { width: 15, height: 15 },
  turned: { transform: [{ rotate: '180deg' }] },
});
