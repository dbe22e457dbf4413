import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Page } from '../pages/Page';

/** Sets a show window apart from the other sections: on X pages by the room above, on others by a band below. */
export function WindowFrame({ page, children }: { page: Page; children: ReactNode }) {
  const { windowTop, windowBand } = page.variant;
  return (
    <View style={{ paddingTop: windowTop }}>
      {children}
      <View style={windowBand} />
    </View>
  );
}
