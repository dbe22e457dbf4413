import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { isGiven } from '../isGiven';
import type { CardProps } from './CardProps';

interface TimeLineProps {
  card: CardProps;
  /** Stands there when there is no time. */
  instead: string | undefined;
  /** Of what leads the time. */
  color?: string;
  style: StyleProp<TextStyle>;
  timeStyle?: StyleProp<TextStyle>;
}

/** When a resource can be used. It takes the room that a price beside it leaves. */
export function TimeLine({
  card: { label11, label12, tabColor },
  instead,
  color = tabColor?.timeMainColor || '#3478f6',
  style,
  timeStyle,
}: TimeLineProps) {
  if (label12) {
    return (
      <QZText style={[style, timeStyle, styles.line]}>
        <QZText style={{ color }}>{label11}</QZText>
        {label12}
      </QZText>
    );
  }
  if (!isGiven(instead)) return null;
  // An empty text keeps its room, too.
  return (
    <View style={styles.line}>
      <QZText style={style}>{instead}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 1, maxWidth: '100%' },
});
