import { StyleSheet, Text, View } from 'react-native';
import { ScreenBuilder } from '#/common/route/createScreen';
import { greet, type Greeting } from './greet';

function FirstDataPage({ _init }: { _init: Greeting }) {
  return (
    <View style={styles.page}>
      <Text style={styles.greeting}>{_init.text}</Text>
      <Text>这句话在页面打开之前就已取得。</Text>
    </View>
  );
}
FirstDataPage.qzNavigationOptions = { title: '初始数据' };

/** A page that opens with data. The gallery asks for it when it starts, and the failed page asks again. */
export const FirstDataShow = ScreenBuilder(FirstDataPage, '初始数据').init(greet).create();

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  greeting: { marginBottom: 12, fontSize: 30 },
});
