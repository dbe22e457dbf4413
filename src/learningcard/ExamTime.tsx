import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';

interface ExamTimeProps {
  time: string | undefined;
  /** Says that the exam comes again and again. */
  period: string | undefined;
  periodColor?: string;
  textStyle: StyleProp<TextStyle>;
}

/** When an exam takes place. */
export function ExamTime({ time, period, periodColor = '#3298fd', textStyle }: ExamTimeProps) {
  return (
    <View style={styles.time}>
      <QZText style={[textStyle, styles.text]}>{time}</QZText>
      {period ? (
        <View style={[styles.pill, { backgroundColor: periodColor }]}>
          <QZText style={[textStyle, styles.pillText]}>{period}</QZText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  time: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 4,
  },
  text: { flexShrink: 1 },
  pill: { minHeight: 18, justifyContent: 'center', paddingHorizontal: 4, borderRadius: 2 },
  pillText: { color: StaticColor.COLOR7 },
});
