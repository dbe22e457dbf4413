import dayjs from 'dayjs';
import isEqual from 'lodash/isEqual';
import { memo, type ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { isIOS } from '#/host/platform';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Type } from '../Type';
import type { Festival } from '../utils/Festival';
import { SolarLunar } from '../utils/SolarLunar';

const MARK = 29;

export interface DayRecord {
  date: Date;
  /** The grid also shows days of the months before and after. */
  isCurrentMonth: boolean;
}

export interface CellProps {
  /** One of `Type`, or anything else for festivals without lunar ones. */
  type?: string;
  /** Left out, it is the day by the clock of the device. */
  currentDate?: Date;
  data: DayRecord;
  isSelected?: boolean;
  festival?: Festival;
  /** Draws the whole content in place of the number and its second line. */
  renderCell?: (data: DayRecord, state: Pick<CellProps, 'type' | 'currentDate' | 'isSelected'>) => ReactNode;
}

/** One day of a month. Equal properties never draw it again, so a grid can hand down new day records. */
export const Cell = memo(function Cell(props: CellProps) {
  const { type, currentDate, data, isSelected, renderCell } = props;
  if (renderCell) {
    return <View style={styles.cell}>{renderCell(data, { type, currentDate, isSelected })}</View>;
  }

  const { date, isCurrentMonth } = data;
  const isCurrentDate = isCurrentMonth && dayjs(date).isSame(currentDate, 'day');
  const line = secondLine(props);
  const mark = FontSize.enlarged(MARK);
  return (
    <View style={styles.cell}>
      <View
        style={[
          styles.mark,
          { width: mark, height: mark },
          isCurrentDate ? styles.currentDate : isSelected && styles.selected,
        ]}
      >
        <QZText
          style={[
            styles.number,
            isCurrentMonth && styles.currentMonthNumber,
            isCurrentDate && styles.currentDateNumber,
          ]}
        >
          {date.getDate()}
        </QZText>
      </View>
      <QZText
        numberOfLines={1}
        style={[styles.line, isCurrentMonth && (line.isFestival ? styles.festival : styles.lunarDay)]}
      >
        {line.text}
      </QZText>
    </View>
  );
}, isEqual);

function secondLine({ type, data: { date }, festival }: CellProps): { text?: string; isFestival?: boolean } {
  if (type === Type.DEFAULT) return {};
  const isChinese = type === Type.CHINESE;
  const name = festival?.get(date, isChinese);
  if (name) return { text: name, isFestival: true };
  if (!isChinese) return {};
  const lunar = SolarLunar.solar2lunar(date.getFullYear(), date.getMonth() + 1, date.getDate());
  return lunar === -1 ? {} : { text: lunar.Term ?? lunar.IDayCn };
}

const styles = StyleSheet.create({
  cell: {
    width: (Dimensions.get('window').width - 20) / 7,
    minHeight: 60,
    paddingVertical: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { borderRadius: 99, alignItems: 'center', justifyContent: 'center' },
  currentDate: { backgroundColor: StaticColor.COLOR14 },
  selected: { borderWidth: 1, borderColor: StaticColor.COLOR14 },
  number: {
    color: StaticColor.COLOR5,
    fontSize: FontSize.CHARACTER4,
    lineHeight: isIOS() ? MARK : undefined,
    textAlign: 'center',
  },
  currentMonthNumber: { color: StaticColor.COLOR1 },
  currentDateNumber: { color: StaticColor.COLOR7 },
  line: { color: StaticColor.COLOR5, fontSize: FontSize.CHARACTER8 },
  lunarDay: { color: StaticColor.COLOR4 },
  festival: { color: StaticColor.COLOR3 },
});
