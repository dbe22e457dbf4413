import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Badge } from '#/common/views/widget/badge/Badge';
import { Avatar } from '#/common/views/widget/image/Avatar';
import type { Picture } from '#/common/views/widget/image/Image';
import { DARK_TINT, PictureEntry, Subtitle, Title, type RowProps } from './rowParts';

export interface ItemAvatarTitleTimeProps extends RowProps<ItemAvatarTitleTimeProps> {
  avatar?: Picture;
  defaultSource?: Picture;
  title?: string;
  subtitle?: string;
  time?: string;
  /** In a red pill under the time; 0 shows none. */
  count?: number;
}

/** A person or group with a title over a subtitle, a time and a count of what is new. */
export function ItemAvatarTitleTime(props: ItemAvatarTitleTimeProps) {
  const { avatar, defaultSource, title, subtitle, time, count } = props;
  return (
    <PictureEntry
      row={props}
      tint={DARK_TINT}
      picture={<Avatar type="default" size={50} source={avatar} defaultSource={defaultSource} />}
      end={
        <View style={styles.info}>
          {/* Its place stays without it: the count belongs at the bottom. */}
          <View>
            <QZText style={styles.time}>{time}</QZText>
          </View>
          {count ? (
            <Badge type={Badge.BIG} value={count} style={styles.pill} countStyle={styles.count} />
          ) : null}
        </View>
      }
    >
      <Title>{title}</Title>
      <Subtitle>{subtitle}</Subtitle>
    </PictureEntry>
  );
}

const styles = StyleSheet.create({
  info: { minHeight: 40, marginStart: 18, alignItems: 'flex-end', justifyContent: 'space-between' },
  time: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER7 },
  pill: { marginTop: 10, paddingHorizontal: 6 },
  count: { fontSize: FontSize.CHARACTER5 },
});
