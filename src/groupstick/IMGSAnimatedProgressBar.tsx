import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ProgressBar } from '#/common/views/widget/progressbar/ProgressBar';
import { useDownloadProgress, type NamedFile } from './downloads';

/** Fills the row of a file behind its texts while the file is on its way. */
export function IMGSAnimatedProgressBar({ file }: { file: NamedFile }) {
  const progress = useDownloadProgress(file);
  if (progress === undefined) return null;
  return (
    <ProgressBar
      progress={progress}
      borderRadius={0}
      // Texts can be read on it.
      color={StaticColor.COLOR15}
      unfilledColor={StaticColor.COLOR7}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { ...StyleSheet.absoluteFill, height: '100%' } });
