import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { texts } from '#/common/texts';
import { encodeAddress } from '#/common/utils/encode';
import { goPage } from '#/host/kitestack';
import { Button } from './button/Button';

export interface CmpViewProps {
  /** The page of a component, as "cmp://…". */
  cmp: string;
  /** For hosts that show no page inside another one: what the button says that opens it. */
  buttonText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a component's page cannot show, and opens it as a page of its own. */
export function CmpButton({ cmp, buttonText = texts.open, style }: CmpViewProps) {
  return (
    <View style={[styles.place, style]}>
      <Button text={buttonText} onPress={() => goPage(encodeAddress(cmp))} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
