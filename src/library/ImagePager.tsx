import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image, type Picture } from '#/common/views/widget/image/Image';
import { TabView } from '#/tabview/TabView';

export interface ImagePagerProps {
  images: readonly Picture[];
  initialPage?: number;
  onPageSelected?: (page: number) => void;
}

/** Pictures to leaf through, one at a time. */
export function ImagePager({ images, initialPage = 0, onPageSelected }: ImagePagerProps) {
  const [page, setPage] = useState(initialPage);
  return (
    <View style={styles.pager}>
      <TabView
        initialPage={initialPage}
        renderTabBar={() => null}
        onChangeTab={({ i }) => {
          setPage(i);
          onPageSelected?.(i);
        }}
      >
        {images.map((image, index) => (
          <Image key={index} source={image} resizeMode="contain" style={styles.image} />
        ))}
      </TabView>
      <QZText style={styles.page}>{`${page + 1} / ${images.length}`}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, backgroundColor: '#000000' },
  image: { flex: 1, width: '100%' },
  page: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    color: StaticColor.COLOR7,
    fontSize: FontSize.CHARACTER6,
  },
});
