import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Button, type ButtonProps } from './Button';

export interface SimpleButtonProps extends ButtonProps {
  /** Without it the button is as large as its text asks for. */
  sizeType?: 'fillWidth';
  /** Without it the button is a frame. */
  styleType?: 'blueWhite';
  disabledStyle?: StyleProp<ViewStyle>;
}

/** A button in one of the library's sizes and looks. */
export function SimpleButton({
  sizeType,
  styleType,
  style,
  textStyle,
  disabledStyle,
  disabledTextStyle,
  ...props
}: SimpleButtonProps) {
  const blue = styleType === SimpleButton.STYLE_BLUE_WHITE;
  return (
    <Button
      {...props}
      style={[
        blue ? styles.blue : null,
        sizeType === SimpleButton.SIZE_FILL_WIDTH ? styles.fillWidth : null,
        style,
        props.disabled ? [blue ? styles.grey : null, disabledStyle] : null,
      ]}
      textStyle={[blue ? styles.white : null, textStyle]}
      disabledTextStyle={disabledTextStyle ?? (blue ? styles.white : undefined)}
    />
  );
}

SimpleButton.SIZE_FILL_WIDTH = 'fillWidth' as const;
SimpleButton.STYLE_BLUE_WHITE = 'blueWhite' as const;

const styles = StyleSheet.create({
  fillWidth: { alignSelf: 'stretch', height: 44 },
  blue: { backgroundColor: StaticColor.COLOR14 },
  grey: { backgroundColor: StaticColor.COLOR5, borderColor: StaticColor.COLOR5 },
  white: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER4 },
});
