import { useState } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { replacing } from '#/common/utils/secondTap';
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
  /** The size of the whole text, which is drawn once to find out. */
  const [full, setFull] = useState<LayoutRectangle>();
  const [isCut, setCut] = useState<boolean>();
  const [expanded, setExpanded] = useState(false);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!full) setFull(layout);
    // The same lines may differ by a pixel from one place to another, and a window that was turned breaks them anew.
    else if (isCut === undefined) setCut(layout.width === full.width && layout.height < full.height - 1);
  };
  return (
    <View>
      <QZText
        {...props}
        style={style}
        numberOfLines={!full || expanded ? undefined : limit}
        onLayout={measure}
      >
        {children}
      </QZText>
      {isCut ? (
        <QZText
          accessibilityRole="button"
          style={[style, styles.expand, expandTextStyle]}
          onPress={replacing(() => setExpanded(!expanded))}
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
