import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Page } from '../pages/Page';

/** Sets a show window apart from the other sections: on X pages by the room above, on others by a band below. */
export function WindowFrame({ page, children }: { page: Page; children: ReactNode }) {
  return (
    <View style={page.isXUi ? styles.x : null}>
      {children}
      {page.isXUi ? null : <View style={page.variant.band} />}
    </View>
  );
}

const styles = StyleSheet.create({ x: { paddingTop: 10 } });
