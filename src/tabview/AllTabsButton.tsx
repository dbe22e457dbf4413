import { memo } from 'react';
import { Image, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isRTL } from '#/host/platform';
import bgShade from './res/bg_shade.png';
import icDown from './res/ic_down.png';
import { LangComponent } from './texts';

/** How much of the bar it covers. */
export const ALL_TABS_BUTTON_WIDTH = 49;

/** Lies over the end of a bar and shades the tabs that pass under it. Drawn once; it keeps its first handler. */
export const AllTabsButton = memo(
  function AllTabsButton({ onPress }: { onPress: () => void }) {
    return (
      <TouchableWithoutFeedback
        accessibilityRole="button"
        accessibilityLabel={LangComponent.allTabs}
        onPress={onPress}
      >
        <View style={styles.button}>
          <Image source={bgShade} style={[styles.shade, isRTL() ? styles.mirrored : null]} />
          <View style={styles.box}>
            <Image source={icDown} style={styles.arrow} />
          </View>
        </View>
      </TouchableWithoutFeedback>
    );
  },
  () => true,
);

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, end: 0, flexDirection: 'row' },
  shade: { width: 25, height: 42 },
  mirrored: { transform: [{ scaleX: -1 }] },
  box: { height: 42, justifyContent: 'center', paddingEnd: 10, backgroundColor: StaticColor.COLOR7 },
  arrow: { width: 14, height: 8 },
});
