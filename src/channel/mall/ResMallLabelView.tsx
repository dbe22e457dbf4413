import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from '../texts';

const PRIZE = 'code_a';
const LABELS: Readonly<Record<string, string | undefined>> = {
  [PRIZE]: LangComponent.ern_res_mall_res_label_prize,
  code_b: LangComponent.ern_res_mall_res_label_publish,
  code_c: LangComponent.ern_res_mall_res_label_excellence,
  code_d: LangComponent.ern_res_mall_res_label_master_works,
  code_e: LangComponent.ern_res_mall_res_label_master_upload,
};

interface ResMallLabelViewProps {
  labelCode?: string;
  style?: StyleProp<ViewStyle>;
}

/** An honour that a resource has earned. */
export function ResMallLabelView({ labelCode = '', style }: ResMallLabelViewProps) {
  const label = LABELS[labelCode];
  if (!label) return null;
  return (
    <View style={[styles.label, labelCode === PRIZE ? styles.prize : null, style]}>
      <QZText style={styles.text}>{label}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { minWidth: 50, paddingHorizontal: 4, paddingVertical: 2, backgroundColor: StaticColor.COLOR14 },
  prize: { backgroundColor: StaticColor.COLOR19 },
  text: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER8, textAlign: 'center' },
});
