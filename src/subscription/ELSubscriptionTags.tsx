import { Fragment } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { SubscribedTag } from './api';

const MOST_TAGS = 3;
/** In characters. Where room is short, longer titles are cut first. */
const SHORT_TITLE = 3;

/** The first tags of a combination, joined to a chain, in the room that is left in their row. */
export function ELSubscriptionTags({ tags = [] }: { tags?: readonly SubscribedTag[] }) {
  const titles = tags.slice(0, MOST_TAGS).map(({ title = '' }) => title);
  if (tags.length > MOST_TAGS) titles.push('...');
  return (
    <View style={styles.row}>
      {titles.map((title, index) => (
        <Fragment key={index}>
          {index > 0 ? <View style={styles.link} /> : null}
          <View style={[styles.tag, title.length > SHORT_TITLE && styles.long]}>
            <QZText style={styles.title} numberOfLines={1}>
              {title}
            </QZText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexShrink: 1,
    // Larger texts have a second line, as no title can be read that is cut further.
    flexWrap: PixelRatio.getFontScale() > 1 ? 'wrap' : 'nowrap',
    alignItems: 'center',
    rowGap: 2,
    overflow: 'hidden',
  },
  tag: {
    justifyContent: 'center',
    minHeight: 20,
    paddingHorizontal: 5,
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR14,
    borderRadius: 3,
  },
  long: { flexShrink: 1, minWidth: 36 },
  title: { color: StaticColor.COLOR14, fontSize: 12 },
  link: { width: 6, height: 1, marginHorizontal: 3, backgroundColor: StaticColor.COLOR14 },
});
