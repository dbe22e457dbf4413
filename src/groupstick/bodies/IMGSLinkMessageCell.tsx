import { Pressable, StyleSheet, View } from 'react-native';
import { isSafeAddress } from '#/common/utils/isSafeAddress';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { goPage } from '#/host/kitestack';
import type { IMGSMessage } from '../records';
import { oncePer } from '../oncePer';
import { childOf, readBody, textOf } from '../readBody';
import type { BodyProps } from './BodyProps';
import { IMGSImageView } from './IMGSImageView';
import sharePicture from './res/social_system_icon_share.png';

const readLink = oncePer(({ content }: IMGSMessage) => {
  const body = readBody(content, 'link');
  return {
    link: body?.attributes['data-href'],
    icon: childOf(body, 'img')?.attributes ?? {},
    title: textOf(body, 'title'),
    summary: textOf(body, 'summary'),
    from: textOf(body, 'from'),
  };
});

/** A link to a page, with what its sender told of the page. */
export function IMGSLinkMessageCell({ message }: BodyProps) {
  const { link, icon, title, summary, from } = readLink(message);
  const open = () => {
    if (link && isSafeAddress(link)) goPage(link);
  };
  return (
    <Pressable accessibilityRole="link" style={styles.row} onPress={open}>
      <IMGSImageView picture={icon} imageSize={80} placeholder={sharePicture} style={styles.icon} />
      <View style={styles.texts}>
        <QZText numberOfLines={1} style={styles.title}>
          {title}
        </QZText>
        <QZText numberOfLines={1} style={styles.summary}>
          {summary}
        </QZText>
        <QZText numberOfLines={1} style={styles.from}>
          {from}
        </QZText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', margin: 10 },
  icon: { width: 68, height: 68, borderRadius: 5 },
  texts: { flex: 1, rowGap: 4, marginStart: 10 },
  title: { fontSize: FontSize.CHARACTER14 },
  summary: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER6 },
  from: { alignSelf: 'flex-end', color: StaticColor.COLOR5, fontSize: FontSize.CHARACTER8 },
});
