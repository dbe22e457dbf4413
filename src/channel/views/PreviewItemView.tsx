import { memo } from 'react';
import dayjs, { type Dayjs } from 'dayjs';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { previewTime } from '../markDays';
import type { PreviewItem } from '../records';
import clock from '../res/notice_time.png';
import { LangComponent } from '../texts';

const ICON = 35;
const GAP = 12;

export interface PreviewItemViewProps {
  previewData: PreviewItem;
  onPress?: (item: PreviewItem) => void;
}

/** Something that is coming, as a step on the line through its day. The first one of a day stands under its date. */
export const PreviewItemView = memo(function PreviewItemView({ previewData, onPress }: PreviewItemViewProps) {
  const { title, extra, isShowTime, isLast } = previewData;
  const time = previewTime(previewData);
  const teacher = extra?.teachers?.findLast((name) => name);
  return (
    <View style={styles.item}>
      {isShowTime ? <QZText style={styles.day}>{dayText(time)}</QZText> : null}
      <TouchableOpacity accessibilityRole="button" onPress={() => onPress?.(previewData)}>
        <View style={styles.row}>
          <View style={[styles.line, isLast ? styles.lastLine : null]} />
          <Image style={styles.icon} defaultSource={clock} />
          <View style={styles.box}>
            <QZText numberOfLines={1} style={styles.title}>
              {title}
            </QZText>
            <QZText numberOfLines={1} style={styles.time}>
              {[time.format('HH:mm'), teacher].filter(Boolean).join(' / ')}
            </QZText>
          </View>
        </View>
      </TouchableOpacity>
    </View>
  );
});

const WEEKDAYS = [
  LangComponent.Sunday,
  LangComponent.Monday,
  LangComponent.Tuesday,
  LangComponent.Wednesday,
  LangComponent.Thursday,
  LangComponent.Friday,
  LangComponent.Saturday,
];
const NEXT_DAYS = [LangComponent.Today, LangComponent.Tomorrow, LangComponent.AfterTomorrow];

function dayText(time: Dayjs): string {
  const today = dayjs();
  const near = NEXT_DAYS.find((_name, days) => time.isSame(today.add(days, 'day'), 'day'));
  const date = time.format(time.isSame(today, 'year') ? 'MM-DD' : 'YYYY-MM-DD');
  return [near, date, WEEKDAYS[time.day()]].filter(Boolean).join(' ');
}

const styles = StyleSheet.create({
  item: { backgroundColor: StaticColor.COLOR7 },
  day: { marginTop: 10, marginBottom: 8, marginStart: GAP, color: StaticColor.COLOR4, fontSize: 12 },
  // Cuts off what the line has too much.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 75,
    paddingHorizontal: GAP,
    overflow: 'hidden',
  },
  line: {
    position: 'absolute',
    start: GAP + ICON / 2,
    width: 0.5,
    height: 80,
    backgroundColor: StaticColor.COLOR8,
  },
  lastLine: { bottom: 40 },
  icon: { width: ICON, height: ICON, marginEnd: 10 },
  box: {
    flex: 1,
    justifyContent: 'center',
    height: 65,
    paddingHorizontal: 8,
    borderRadius: 3,
    backgroundColor: StaticColor.COLOR10,
  },
  title: { color: StaticColor.COLOR1, fontSize: 14 },
  time: { marginTop: 8, color: StaticColor.COLOR4, fontSize: 12 },
});
