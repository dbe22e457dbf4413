import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Counter } from '../Counter';
import { isGiven } from '../isGiven';
import type { LayoutProps } from './CardFamily';
import { LOOKS } from './looks';

interface FirstCounterProps extends LayoutProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** As a rule how many people take part. An empty text keeps its place, without an icon. */
export function FirstCounter({ look, card, style, textStyle }: FirstCounterProps) {
  const { label03, image02 = '' } = card;
  if (!isGiven(label03)) return null;
  const { icons, detail } = LOOKS[look];
  const icon = label03 ? (icons[image02] ?? icons.icon_user) : undefined;
  return <Counter text={label03} icon={icon} style={style} textStyle={textStyle ?? detail} />;
}
