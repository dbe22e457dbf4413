import { StyleSheet, View } from 'react-native';
import { CmpButton, type CmpViewProps } from './CmpButton';

/** The browser's form: a frame of the phone that is played. */
export function CmpView(props: CmpViewProps) {
  const { cmp, style } = props;
  const frame = globalThis.qzHost.played?.frameOf(cmp);
  if (!frame) return <CmpButton {...props} />;
  return (
    <View style={[styles.view, style]}>
      <iframe title={cmp} src={frame} style={{ flex: 1, borderWidth: 0 }} />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
