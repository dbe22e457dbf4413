import { memo, type ComponentType } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { SwipeRow } from '#/common/views/widget/SwipeRow';
import { isIOS } from '#/host/platform';
import { pageParams } from '#/host/pageUri';
import type { BodyProps } from './bodies/BodyProps';
import { IMGSAudioMessageCell, IMGSBoxMessageCell } from './bodies/IconBody';
import { IMGSFileMessageCell } from './bodies/IMGSFileMessageCell';
import { IMGSLinkMessageCell } from './bodies/IMGSLinkMessageCell';
import { IMGSPictureMessageCell } from './bodies/IMGSPictureMessageCell';
import { IMGSRichTextMessageCell } from './bodies/IMGSRichTextMessageCell';
import { IMGSVideoMessageCell } from './bodies/IMGSVideoMessageCell';
import { readFile } from './bodies/readFile';
import { IMGSAnimatedProgressBar } from './IMGSAnimatedProgressBar';
import { IMGSCheckImage } from './IMGSCheckImage';
import { IMGSMessageStickHeader } from './IMGSMessageStickHeader';
import { IMGSNameLabel } from './IMGSNameLabel';
import { IMGSMessageType, type DrawnType, type IMGSMessage } from './records';
import { texts } from './texts';
import { sendTime, stickTime } from './times';

const BODIES: Readonly<Record<DrawnType, ComponentType<BodyProps>>> = {
  [IMGSMessageType.text]: IMGSRichTextMessageCell,
  [IMGSMessageType.rich]: IMGSRichTextMessageCell,
  [IMGSMessageType.file]: IMGSFileMessageCell,
  [IMGSMessageType.picture]: IMGSPictureMessageCell,
  [IMGSMessageType.video]: IMGSVideoMessageCell,
  [IMGSMessageType.link]: IMGSLinkMessageCell,
  [IMGSMessageType.audio]: IMGSAudioMessageCell,
  [IMGSMessageType.box]: IMGSBoxMessageCell,
};

/** The ids of people are below it; above are those of services. */
const FIRST_OF_SERVICES = 0x6fffffffff;

/** What a row tells the list. */
export interface RowActions extends Pick<BodyProps, 'whileBusy'> {
  enableEdit: () => void;
  changeSelectStatus: (message: IMGSMessage) => void;
  deleteMessage: (message: IMGSMessage) => void;
}

interface IMGSMessageCellProps extends RowActions {
  message: IMGSMessage;
  isEdit: boolean;
}

/** A pinned message: who pinned it, who wrote it, and the message itself. */
export const IMGSMessageCell = memo(function IMGSMessageCell({
  message,
  isEdit,
  enableEdit,
  changeSelectStatus,
  deleteMessage,
  whileBusy,
}: IMGSMessageCellProps) {
  const { width } = useWindowDimensions();
  const { type, conv_msg_id, uid, sender_id, create_time, msg_time } = message;
  const canDelete = pageParams().allowCancelStick !== 'false';
  const sender = parseInt(String(sender_id), 10);
  const senderId = sender > 0 && sender < FIRST_OF_SERVICES ? String(sender_id) : undefined;
  const file = type === IMGSMessageType.file ? readFile(message) : undefined;
  const choose = () => changeSelectStatus(message);
  const Body = BODIES[type];
  return (
    <View style={styles.row}>
      {isEdit ? <IMGSCheckImage id={conv_msg_id} senderId={senderId} onPress={choose} /> : null}
      <SwipeRow
        width={width}
        enabled={canDelete && !isEdit}
        buttonText={texts.message.delete}
        onPress={() => deleteMessage(message)}
      >
        <Pressable
          accessible={false}
          style={styles.content}
          onPress={isEdit ? choose : undefined}
          // Without it the end of a long press would count as a press, and choose the row.
          onLongPress={canDelete ? enableEdit : undefined}
        >
          {file ? <IMGSAnimatedProgressBar file={file} /> : null}
          <IMGSMessageStickHeader uid={uid} stickTime={stickTime(create_time)} />
          {senderId ? (
            <View accessible={isIOS()} style={styles.sender}>
              <IMGSNameLabel
                uid={senderId}
                time={sendTime(msg_time)}
                style={[styles.small, styles.name]}
                timeStyle={styles.small}
              />
            </View>
          ) : null}
          <Body message={message} whileBusy={whileBusy} />
        </Pressable>
      </SwipeRow>
    </View>
  );
});

const styles = StyleSheet.create({
  // While messages are chosen a row begins with its check mark, and its end leaves the screen.
  row: { flexDirection: 'row', overflow: 'hidden' },
  content: { flexGrow: 1, backgroundColor: StaticColor.COLOR7 },
  sender: {
    flexDirection: 'row',
    alignItems: 'baseline',
    columnGap: 10,
    marginTop: 10,
    marginHorizontal: 10,
  },
  small: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  name: { flexShrink: 1 },
});
