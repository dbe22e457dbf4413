import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Calendar } from '#/library/calendar/Calendar';
import { Type } from '#/library/calendar/Type';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';

/** A month with lunar days, terms and festivals, and the plain one below it. */
export class CalendarShow extends QZNavigatorScreen {
  static override screenName = '日历';
  static override qzNavigationOptions = () => ({ title: '日历' });

  override render() {
    return (
      <ScrollView>
        <Month type={Type.CHINESE} />
        <Month type={Type.DEFAULT} />
      </ScrollView>
    );
  }
}

function Month({ type }: { type: string }) {
  const [picked, setPicked] = useState<Date>();
  return (
    <View style={styles.month}>
      <Calendar type={type} onSelect={setPicked} />
      <Text style={styles.report}>
        {picked ? `选了 ${picked.getMonth() + 1} 月 ${picked.getDate()} 日` : '请选日期'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingVertical: 10 },
  report: { textAlign: 'center' },
});
