import { StyleSheet, View } from 'react-native';
import { trigger } from '#/host/eventCenter';
import { closeHostPage } from '#/host/kitestack';
import { texts } from '../texts';
import type { BodyProps } from './BodyProps';
import { MessageText } from './MessageText';
import { OutlineButton } from './OutlineButton';

/** A text, and the way back to the chat, where its sender is mentioned then. */
export function IMGSRichTextMessageCell({ message, whileBusy }: BodyProps) {
  const { conv_id, sender_id } = message;
  const reply = () => {
    if (!conv_id || !sender_id) return;
    trigger('handler_add_at_uids_to_panel', JSON.stringify({ convId: conv_id, atUIDs: sender_id }));
    closeHostPage();
  };
  return (
    <View style={styles.body}>
      <MessageText message={message} whileBusy={whileBusy} />
      <OutlineButton text={texts.message.reply} onPress={reply} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { margin: 10 } });
