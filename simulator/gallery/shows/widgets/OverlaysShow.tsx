import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '#/common/views/widget/button/Button';
import { AlertDialog } from '#/common/views/widget/dialog/AlertDialog';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { ModalDropdown } from '#/common/views/widget/ModalDropdown';
import { Toast } from '#/common/views/widget/Toast';
import { Kind, ShowPage } from '../../ShowPage';

const COLUMNS = ['要闻', '通知公告', '部门动态', '学习园地', '员工风采', '活动', '招聘', '制度', '下载'];
const MENU = [{ title: '全部分类' }, { title: '我的订单' }, { title: '售后' }];

/** What lies over a page: lists, questions and short messages. */
export function OverlaysShow() {
  const dialog = useRef<DialogHandle>(null);
  const [column, setColumn] = useState(0);
  return (
    <ShowPage>
      {(tell) => (
        <>
          <Kind name="ModalDropdown">
            <View style={styles.bar}>
              <ModalDropdown
                options={COLUMNS}
                showDropdownArrow
                showsVerticalScrollIndicator={false}
                dropdownStyle={styles.columns}
                renderRow={(name, index) => (
                  <Text style={[styles.row, index === column ? styles.chosen : null]}>{name}</Text>
                )}
                onSelect={(name, index) => {
                  setColumn(index);
                  tell('onSelect')(name, index);
                }}
              >
                <Text>{COLUMNS[column]}</Text>
              </ModalDropdown>
              <ModalDropdown
                options={MENU}
                dropdownStyle={{ width: 160, right: 10 }}
                renderRow={({ title }) => <Text style={styles.row}>{title}</Text>}
                onSelect={tell('onSelect')}
              >
                <Text>菜单</Text>
              </ModalDropdown>
            </View>
          </Kind>
          <Kind name="AlertDialog">
            <View style={styles.bar}>
              <Button text="取消评论" onPress={() => dialog.current?.show()} />
            </View>
            <AlertDialog
              ref={dialog}
              title="取消评论"
              message="您的评论尚未发布成功，确认取消？"
              buttonPositive="确定"
              buttonNegative="取消"
              onPositive={tell('onPositive')}
            />
          </Kind>
          <Kind name="Toast">
            <View style={styles.bar}>
              <Button text="发布" onPress={() => Toast.show('发布成功\n审核后大家都能看到', Toast.SHORT)} />
            </View>
          </Kind>
          <View style={styles.tall} />
          <Kind name="ModalDropdown (below)">
            <View style={styles.bar}>
              <ModalDropdown
                options={COLUMNS}
                showDropdownArrow
                renderRow={(name) => <Text style={styles.row}>{name}</Text>}
                onSelect={tell('onSelect')}
              >
                <Text>向上打开</Text>
              </ModalDropdown>
            </View>
          </Kind>
        </>
      )}
    </ShowPage>
  );
}
OverlaysShow.screenName = '弹出层';
OverlaysShow.qzNavigationOptions = { title: '弹出层' };

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 14, backgroundColor: '#ffffff' },
  columns: { width: 120 },
  row: { padding: 12 },
  chosen: { backgroundColor: '#dddddd' },
  tall: { height: 160 },
});
