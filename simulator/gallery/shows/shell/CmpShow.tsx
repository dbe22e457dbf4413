import { StyleSheet, View } from 'react-native';
import { CmpView } from '#/common/views/widget/CmpView';

/** The page of another component inside this one, and one that the host does not know. */
export function CmpShow() {
  return (
    <View style={styles.page}>
      <CmpView cmp="cmp://com.qz.tov.component.ele-channel/preview?ruleId=coming" />
      <CmpView cmp="cmp://com.qz.sample.shop/index" buttonText="打开商店" />
    </View>
  );
}
CmpShow.screenName = '页中页';
CmpShow.qzNavigationOptions = { title: '页中页' };

const styles = StyleSheet.create({ page: { flex: 1 } });
