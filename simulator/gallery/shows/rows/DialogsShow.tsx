import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AddressSelector } from '#/library/AddressSelector';
import { Button } from '#/common/views/widget/button/Button';
import { DatePicker } from '#/library/DatePicker';
import { ActionSheet } from '#/common/views/widget/dialog/ActionSheet';
import { BottomAlertDialog } from '#/library/dialog/BottomAlertDialog';
import { Dialog, type DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { PickerDialog } from '#/library/dialog/PickerDialog';
import { REGIONS } from './samples';

const WEEKDAYS = ['星期一', '星期二', '星期三', '星期四', '星期五'];
const HOURS = ['上午', '下午'];

/** Panels over the page, each opened by its button. */
export function DialogsShow() {
  const dialogs = useRef<Record<string, DialogHandle | null>>({});
  const [answer, setAnswer] = useState('请打开一个弹窗');
  const keep = (name: string) => (dialog: DialogHandle | null) => {
    dialogs.current[name] = dialog;
  };
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <Text>{answer}</Text>
      {['Dialog', 'ActionSheet', 'BottomAlertDialog', 'PickerDialog', 'DatePicker', 'AddressSelector'].map(
        (name) => (
          <Button key={name} text={name} onPress={() => dialogs.current[name]?.show()} />
        ),
      )}
      <Dialog ref={keep('Dialog')} title="通知">
        <Text style={styles.content}>任何内容都可以放在这里。按旁边的空白处关闭。</Text>
      </Dialog>
      <ActionSheet
        ref={keep('ActionSheet')}
        options={['拍照', '从相册选择']}
        onSelect={(option, index) => setAnswer(`${index}：${option}`)}
      />
      <BottomAlertDialog
        ref={keep('BottomAlertDialog')}
        message="确定退出群组吗？"
        onPositive={() => setAnswer('已确定')}
      />
      <PickerDialog
        ref={keep('PickerDialog')}
        title="选择时间"
        columns={() => [WEEKDAYS, HOURS]}
        start={[2, 1]}
        onConfirm={([day = 0, hour = 0]) => setAnswer(`${WEEKDAYS[day]}${HOURS[hour]}`)}
      />
      <DatePicker
        ref={keep('DatePicker')}
        date={new Date(2024, 0, 31)}
        onConfirm={(date) => setAnswer(date.toLocaleDateString('zh-CN'))}
      />
      <AddressSelector
        ref={keep('AddressSelector')}
        regions={REGIONS}
        onConfirm={(address) => setAnswer(address.map(({ name }) => name).join(' '))}
      />
    </ScrollView>
  );
}
DialogsShow.screenName = '弹窗';
DialogsShow.qzNavigationOptions = { title: '弹窗' };

const styles = StyleSheet.create({
  screen: { padding: 16, gap: 12 },
  content: { padding: 24, paddingTop: 0 },
});
