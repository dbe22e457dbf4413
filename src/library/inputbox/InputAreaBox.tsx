import type { TextInputProps } from '#/common/views/widget/input/TextInput';
import { TextArea } from '../input/TextArea';
import { frame } from './frame';

/** A framed field for longer texts. */
export function InputAreaBox({ style, ...props }: TextInputProps) {
  return <TextArea {...props} style={[frame, style]} />;
}
