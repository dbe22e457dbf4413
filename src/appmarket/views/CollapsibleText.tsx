import { useState } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextProps,
  type TextStyle,
} from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from '../texts';

export interface CollapsibleTextProps extends Omit<TextProps, 'onLayout'> {
  expandTextStyle?: StyleProp<TextStyle>;
}

/** A text that is cut to a few lines, with a control that shows all of it where that is more. */
export function CollapsibleText({
  numberOfLines = 4,
  style,
  expandTextStyle,
  children,
  ...props
}: CollapsibleTextProps) {
  const [limit] = useState(numberOfLines);
  /** How high the whole text is; it is drawn once to find out. */
  const [fullHeight, setFullHeight] = useState<number>();
  const [isCut, setCut] = useState(false);
  const [expanded, setExpanded] = useState(false);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (fullHeight === undefined) setFullHeight(layout.height);
    // The same lines may differ by a pixel from one place to another.
    else if (layout.height < fullHeight - 1) setCut(true);
  };
  return (
    <View>
      <QZText
        {...props}
        style={style}
        numberOfLines={fullHeight === undefined || expanded ? undefined : limit}
        onLayout={measure}
      >
        {children}
      </QZText>
      {isCut ? (
        <QZText
          accessibilityRole="button"
          style={[style, styles.expand, expandTextStyle]}
          onPress={() => setExpanded(!expanded)}
        >
          {expanded ? LangComponent.app_detail_fold : LangComponent.app_detail_unfold}
        </QZText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  expand: {
    alignSelf: 'flex-end',
    color: StaticColor.COLOR14,
    fontSize: FontSize.CHARACTER6,
    backgroundColor: StaticColor.COLOR7,
  },
});
