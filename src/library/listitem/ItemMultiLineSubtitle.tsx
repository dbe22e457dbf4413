import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Avatar } from '#/common/views/widget/image/Avatar';
import type { Picture } from '#/common/views/widget/image/Image';
import { Entry, Line, Title, type RowProps } from './rowParts';

export interface ItemMultiLineSubtitleProps extends RowProps<ItemMultiLineSubtitleProps> {
  avatar?: Picture;
  defaultSource?: Picture;
  title?: string;
  time?: string;
  /** Up to six lines; the row grows with them. */
  subtitle?: string;
}

/** A person with a title, a time and a longer text. */
export function ItemMultiLineSubtitle(props: ItemMultiLineSubtitleProps) {
  const { avatar, defaultSource, title, time, subtitle } = props;
  return (
    <Entry row={props}>
      <View style={styles.content}>
        <Avatar size={50} source={avatar} defaultSource={defaultSource} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.titleLine}>
            <Title>{title}</Title>
            <View style={styles.timePlace}>
              <QZText numberOfLines={1} style={styles.time}>
                {time}
              </QZText>
            </View>
          </View>
          <View style={styles.subtitlePlace}>
            <QZText numberOfLines={6} style={styles.subtitle}>
              {subtitle}
            </QZText>
          </View>
          <Line />
        </View>
      </View>
    </Entry>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'flex-start', backgroundColor: StaticColor.COLOR7 },
  avatar: { marginTop: 8, marginStart: 10 },
  texts: { flex: 1, alignSelf: 'stretch', marginStart: 10, paddingTop: 15 },
  // Grows where the avatar is the taller side, so that the line stays at the bottom.
  titleLine: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginEnd: 10,
  },
  // The gap is part of the place's own width, which the line limits.
  timePlace: { flexShrink: 0, maxWidth: '100%', marginTop: 2, paddingStart: 4 },
  time: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER7 },
  subtitlePlace: { marginTop: 7, marginEnd: 10, marginBottom: 15 },
  subtitle: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER5 },
});
