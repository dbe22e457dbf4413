import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Banner } from '#/common/views/widget/banner/Banner';
import * as FontSize from '#/skin/FontSize';
import type { NewsTopic } from '../records';
import defaultCover from '../res/category_default.png';
import { BANNER_RATIO } from '../sizes';
import { texts } from '../texts';

/** What a topic is about. */
export function TopicHeader({ topic: { name, cover_img, summary } }: { topic: NewsTopic }) {
  const image = cover_img ? { uri: cover_img } : defaultCover;
  return (
    <>
      <Banner
        banners={[{ title: name, image }]}
        whRatio={BANNER_RATIO}
        showsTitle
        accessibilityLabel={texts.accessible.banner}
      />
      <View style={styles.row}>
        <QZText style={styles.badge}>{texts.newsList.topic}</QZText>
        <QZText numberOfLines={1} style={styles.summary}>
          {summary}
        </QZText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderBottomWidth: 1,
    borderBottomColor: StaticColor.COLOR8,
  },
  badge: {
    marginEnd: 10,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 5,
    overflow: 'hidden',
    color: StaticColor.COLOR7,
    fontSize: FontSize.CHARACTER13,
    backgroundColor: StaticColor.COLOR1,
  },
  summary: { flex: 1, fontSize: FontSize.CHARACTER13 },
});
