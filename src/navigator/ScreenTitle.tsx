import { createContext, use, type Ref } from 'react';
import type { StyleProp, Text, TextStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';

/** Takes hold of a screen's title, for who has it read out. */
export const TitleContext = createContext<Ref<Text>>(null);

export interface ScreenTitleProps {
  style: StyleProp<TextStyle>;
  children?: string;
}

/** The title in a screen's bar. A screen reader begins there. */
export function ScreenTitle({ style, children }: ScreenTitleProps) {
  return (
    <QZText ref={use(TitleContext)} accessibilityRole="header" numberOfLines={1} style={style}>
      {children}
    </QZText>
  );
}
