import { StyleSheet } from 'react-native';
import { useAnnouncement } from '#/common/utils/InSight';
import { format } from '#/common/utils/textTable';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { PageData } from '../pages/usePageData';
import { LoadState } from '../store/LoadState';
import { LangComponent } from '../texts';

export interface ResourceCountProps {
  look: 'classic' | 'v' | 'x';
  data: Pick<PageData, 'list' | 'total'>;
}

/**
 * Says below the filters how much they have found, once they have. Only classic pages also say that it is nothing.
 */
export function ResourceCount({ look, data: { list, total } }: ResourceCountProps) {
  const isKnown = list?.state === LoadState.LOAD_SUCCESS && (total > 0 || look === 'classic');
  const text = isKnown ? format(LangComponent.resourcesCount, Math.max(0, total)) : undefined;
  useAnnouncement(text);
  return <QZText style={[styles.count, styles[look]]}>{text}</QZText>;
}

const styles = StyleSheet.create({
  count: { paddingHorizontal: 12 },
  classic: { paddingTop: 10, color: '#888888', fontSize: 11 },
  v: { paddingTop: 12, backgroundColor: StaticColor.COLOR7, color: StaticColor.COLOR2, fontSize: 11 },
  x: { paddingTop: 3, backgroundColor: StaticColor.COLOR7, color: StaticColor.COLOR4, fontSize: 12 },
});
