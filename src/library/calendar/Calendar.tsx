import dayjs from 'dayjs';
import chunk from 'lodash/chunk';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import { QZText } from '#/common/views/QZText';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import { Type } from './Type';
import { Festival } from './utils/Festival';
import { Cell, type CellProps } from './widgets/Cell';

const DAYS = 42;
const FESTIVALS = new Festival();

export interface CalendarProps extends Pick<CellProps, 'type' | 'currentDate' | 'festival' | 'renderCell'> {
  onSelect?: (date: Date) => void;
}

/** A month to leaf through, six weeks from Sunday to Saturday, and a day to pick. */
export function Calendar({
  type = Type.DEFAULT,
  currentDate,
  festival = FESTIVALS,
  renderCell,
  onSelect,
}: CalendarProps) {
  const [month, setMonth] = useState(() => dayjs(currentDate).startOf('month'));
  const [selected, setSelected] = useState<Date>();

  const firstDay = month.startOf('week');
  const days = Array.from({ length: DAYS }, (_, index) => firstDay.add(index, 'day'));
  const select = (date: Date) => {
    setSelected(date);
    onSelect?.(date);
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.bar}>
        <TurnButton label="上个月" isBack onPress={() => setMonth(month.subtract(1, 'month'))} />
        <QZText style={styles.title}>{month.format('YYYY年M月')}</QZText>
        <TurnButton label="下个月" onPress={() => setMonth(month.add(1, 'month'))} />
      </View>
      {chunk(days, 7).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day) => {
            const isSelected = selected !== undefined && day.isSame(selected, 'day');
            return (
              <TouchableOpacity
                key={day.day()}
                accessibilityRole="button"
                aria-selected={isSelected}
                onPress={() => select(day.toDate())}
              >
                <Cell
                  type={type}
                  currentDate={currentDate}
                  data={{ date: day.toDate(), isCurrentMonth: day.isSame(month, 'month') }}
                  isSelected={isSelected}
                  festival={festival}
                  renderCell={renderCell}
                />
              </TouchableOpacity>
            );
          })}
        </View>
      ))}
    </View>
  );
}

interface TurnButtonProps {
  label: string;
  isBack?: boolean;
  onPress: () => void;
}

function TurnButton({ label, isBack, onPress }: TurnButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.button, isBack && styles.turned]}
      onPress={onPress}
    >
      <Arrow />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  calendar: { alignSelf: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  title: { fontSize: FontSize.CHARACTER4 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ scaleX: -1 }] },
  week: { flexDirection: 'row' },
});
