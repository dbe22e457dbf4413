import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { texts } from '../texts';

/** Stands in the place of what a first load will bring, and below a list whose next page is on its way. */
export const LoadingView = memo(function LoadingView() {
  return (
    <View style={styles.loading}>
      <ActivityIndicator size="large" color="#3e9ce9" />
      <QZText style={styles.text}>{texts.common.loading}</QZText>
    </View>
  );
});

const styles = StyleSheet.create({
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    backgroundColor: StaticColor.COLOR7,
  },
  text: { marginTop: 10 },
});
