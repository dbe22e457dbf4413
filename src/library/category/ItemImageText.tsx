import { memo } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import type { ItemProps } from './ItemText';
import itemPicture from './res/bg_category.png';

/** An item as a picture over its name. */
export const ItemImageText = memo(function ItemImageText({ item, category, onPress, style }: ItemProps) {
  return (
    <TouchableHighlight accessibilityRole="button" onPress={() => onPress?.(item, category)}>
      <View style={[styles.column, style]}>
        <Image style={styles.picture} source={pictureOf(item.image)} defaultSource={itemPicture} />
        <View style={styles.box}>
          <QZText numberOfLines={2} style={styles.name}>
            {item.name}
          </QZText>
        </View>
      </View>
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  // White, because the highlight is black and shows through what lies on it.
  column: { alignItems: 'center', backgroundColor: StaticColor.COLOR7 },
  picture: { width: 60, height: 60 },
  box: { width: 60, minHeight: 36, marginTop: 10 },
  name: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER6, textAlign: 'center' },
});
