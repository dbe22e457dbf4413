import { memo } from 'react';
import { Image, StyleSheet, View, type ImageURISource } from 'react-native';
import { Badge } from '#/common/views/widget/badge/Badge';

export interface TabBarIconProps {
  focused?: boolean;
  focusedImage?: number | ImageURISource;
  unfocusedImage?: number | ImageURISource;
  tintColor?: string;
  badgeValue?: number;
  /** Shows the badge also without a count. */
  badgeShow?: boolean;
}

/** The icon of one tab, with a badge over its corner. */
export const TabBarIcon = memo(function TabBarIcon({
  focused,
  focusedImage,
  unfocusedImage,
  tintColor,
  badgeValue = 0,
  badgeShow,
}: TabBarIconProps) {
  return (
    <View style={styles.box}>
      <Image
        source={focused ? focusedImage : unfocusedImage}
        resizeMode="contain"
        tintColor={tintColor}
        style={styles.image}
      />
      <Badge
        type={Badge.BIG}
        show={badgeShow}
        value={badgeValue > 0 ? badgeValue : undefined}
        style={styles.badge}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start' },
  image: { width: 30, height: 30 },
  badge: { position: 'absolute', start: 22, top: 0 },
});
