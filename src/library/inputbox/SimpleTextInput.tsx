import { TextInput, type TextInputProps } from '#/common/views/widget/input/TextInput';
import { frame } from './frame';

/** A framed field of one line. */
export function SimpleTextInput({ style, ...props }: TextInputProps) {
  return <TextInput {...props} style={[frame, style]} />;
}
