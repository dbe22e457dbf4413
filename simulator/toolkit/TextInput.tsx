import type { ComponentProps, MouseEvent } from 'react';
import { TextInput as BrowserTextInput } from 'react-native-web';
import { turned } from './Text';

const ownPresses = { onClick: (event: MouseEvent) => event.stopPropagation() } as object;

/** A field keeps its presses, as on a phone: a touchable around it would take the keyboard away at once. */
export default function TextInput({ style, ...props }: ComponentProps<typeof BrowserTextInput>) {
  return <BrowserTextInput {...props} {...ownPresses} style={turned(style)} />;
}
