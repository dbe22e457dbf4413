import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Badge } from '#/common/views/widget/badge/Badge';
import { HtmlText } from '#/common/views/widget/HtmlText';
import { Image } from '#/common/views/widget/image/Image';
import { isIOS } from '#/host/platform';
import type { ChannelMessage, MessageSetting } from '../records';

/** A message with what its section says of its kind. */
export interface ShownMessage extends ChannelMessage {
  msetting?: MessageSetting;
  defaultCover?: number;
}

export interface MessageViewProps<Message extends ShownMessage> {
  messagedata: Message;
  onPress?: (message: Message) => void;
}

/** The news of one kind. Kinds that the section does not list have neither a name nor a page, so they stay out. */
export function MessageView<Message extends ShownMessage>({
  messagedata,
  onPress,
}: MessageViewProps<Message>) {
  const { msetting, defaultCover, message_count = 0, message_content = '' } = messagedata;
  if (!msetting) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.row}
      disabled={!onPress}
      onPress={() => onPress?.(messagedata)}
    >
      <View style={styles.iconBox}>
        <Image source={{ uri: msetting.message_icon }} defaultSource={defaultCover} style={styles.icon} />
        {message_count > 0 ? <Badge type={Badge.BIG} value={message_count} style={styles.count} /> : null}
      </View>
      <View style={[styles.texts, { marginTop: isIOS() ? 19 : 15 }]}>
        <QZText numberOfLines={1} style={styles.title}>
          {msetting.message_title_front}
        </QZText>
        <HtmlText html={message_content} style={styles.content} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 93,
    paddingHorizontal: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR8,
    backgroundColor: StaticColor.COLOR7,
  },
  iconBox: { marginTop: 18, paddingEnd: 15 },
  icon: { width: 60, height: 60 },
  count: { position: 'absolute', top: -9, end: 1 },
  texts: { flex: 1 },
  title: { fontSize: FontSize.CHARACTER14 },
  content: {
    marginTop: 7,
    marginEnd: 5,
    marginBottom: 15,
    color: StaticColor.COLOR4,
    fontSize: FontSize.CHARACTER8,
  },
});
