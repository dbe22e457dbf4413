import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { LoadingState } from '#/common/views/widget/state/LoadingState';
import { texts } from './texts';

/** Lies over the page while it is busy, and takes all taps. As a window it could keep the host from opening one. */
export function IMGSProgressHUD() {
  return (
    <View accessibilityViewIsModal style={styles.veil}>
      <LoadingState title={texts.loadMore.loading} style={styles.panel} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  panel: {
    flex: 0,
    padding: 20,
    borderRadius: 8,
    backgroundColor: StaticColor.COLOR7,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
});
