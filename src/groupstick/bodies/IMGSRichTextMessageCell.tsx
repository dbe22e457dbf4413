import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import { HtmlText } from '#/common/views/widget/HtmlText';
import { trigger } from '#/host/eventCenter';
import { closeHostPage } from '#/host/kitestack';
import { IMGSMessageType } from '../messages';
import { texts } from '../texts';
import type { BodyProps } from './BodyProps';
import { OutlineButton } from './OutlineButton';

/** A text, and the way back to the chat, where its sender is mentioned then. */
export function IMGSRichTextMessageCell({ message }: BodyProps) {
  const { type, content, conv_id, sender_id } = message;
  const reply = () => {
    if (!conv_id || !sender_id) return;
    trigger('handler_add_at_uids_to_panel', JSON.stringify({ convId: conv_id, atUIDs: sender_id }));
    closeHostPage();
  };
  return (
    <View style={styles.body}>
      {type === IMGSMessageType.rich ? (
        <HtmlText html={content} style={styles.text} />
      ) : (
        <QZText style={styles.text}>{content}</QZText>
      )}
      <OutlineButton text={texts.message.reply} onPress={reply} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { margin: 10 },
  text: { fontSize: FontSize.CHARACTER14, lineHeight: 21 },
});
