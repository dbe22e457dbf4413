import { UIManager, useWindowDimensions } from 'react-native';
import type { BodyProps } from './BodyProps';
import HostText from './IMCGroupStickRichTextNativeComponent';
import { RichText } from './RichText';

/** The room beside the text. */
const MARGINS = 20;

/** The text of a message as the host's chat draws it, where the host has registered its view for that. */
export function MessageText(props: BodyProps) {
  const window = useWindowDimensions();
  if (!UIManager.hasViewManagerConfig('IMCGroupStickRichText')) return <RichText {...props} />;
  const { conv_id, conv_msg_id: msg_id, content } = props.message;
  return <HostText messageInfo={{ conv_id, msg_id, content, width: String(window.width - MARGINS) }} />;
}
