import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useAnnouncement } from '#/common/utils/InSight';
import { replacing } from '#/common/utils/secondTap';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import type { Variant } from '../pages/variants';
import { LoadState } from '../store/LoadState';
import { LangComponent } from '../texts';
import { CommonStateComponent } from '../views/CommonStateComponent';
import type { CommonStateProps } from '../views/CommonStateComponentNew';

/* What a page's list shows besides its sections: how it goes with them. */

/** Stands in the place of what is not there yet, or cannot be had. */
export function ListState(props: CommonStateProps) {
  if (props.state === LoadState.UNDEFINED) return null;
  return (
    <View style={styles.state}>
      <CommonStateComponent {...props} />
    </View>
  );
}

/** Stands in the place of resources where none fit. */
export function NoResources({ variant }: { variant: Variant }) {
  const { source, size, tip } = variant.nothing;
  useAnnouncement(LangComponent[tip]);
  return (
    <View style={[styles.state, styles.nothing]}>
      <Image source={source} style={size} />
      <QZText style={styles.nothingText}>{LangComponent[tip]}</QZText>
    </View>
  );
}

/** Says that what is there could not be loaded anew. */
export function FailLine({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.line}>
      <QZText style={styles.lineText}>{LangComponent.networkError}</QZText>
      <TouchableOpacity accessibilityRole="button" hitSlop={14} onPress={replacing(onRetry)}>
        <QZText style={styles.retry}>{LangComponent.retry}</QZText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flexGrow: 1, minHeight: 400 },
  nothing: { alignItems: 'center', justifyContent: 'center' },
  nothingText: { marginTop: 16, color: StaticColor.COLOR1, fontSize: 14 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    minHeight: 48,
  },
  lineText: { color: StaticColor.COLOR4, fontSize: 14 },
  retry: { color: StaticColor.COLOR14, fontSize: 14 },
});
