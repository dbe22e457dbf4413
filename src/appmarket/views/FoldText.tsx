import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { replacing } from '#/common/utils/secondTap';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from '../texts';

const FOLDED_LINES = 4;
const OPEN_LINES = 30;

export interface FoldTextProps {
  title?: string;
  text?: string;
  /** What stands over the end of the text while it is folded, and while it is open. */
  openText?: string;
  closeText?: string;
}

/** The beginning of a text; a tap on it shows more, and another one less. */
export function FoldText({
  title,
  text,
  openText = LangComponent.app_detail_more,
  closeText = LangComponent.app_detail_fold,
}: FoldTextProps) {
  const [open, setOpen] = useState(false);
  const buttonText = open ? closeText : openText;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ expanded: open }}
      activeOpacity={0.7}
      style={styles.block}
      onPress={replacing(() => setOpen(!open))}
    >
      {title ? (
        <QZText style={styles.title} numberOfLines={1}>
          {title}
        </QZText>
      ) : null}
      <QZText style={styles.text} numberOfLines={open ? OPEN_LINES : FOLDED_LINES}>
        {text}
      </QZText>
      {buttonText ? <QZText style={styles.more}>{buttonText}</QZText> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 10, padding: 10 },
  title: { fontSize: FontSize.CHARACTER13 },
  text: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5, lineHeight: 21 },
  more: {
    position: 'absolute',
    end: 10,
    bottom: 10,
    paddingStart: 6,
    color: StaticColor.COLOR14,
    fontSize: FontSize.CHARACTER6,
    lineHeight: 21,
    backgroundColor: StaticColor.COLOR7,
  },
});
