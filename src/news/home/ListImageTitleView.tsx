import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isIOS } from '#/host/platform';
import { CommonTitle } from '#/skin/CommonTitle';
import { useNewsSelector } from '../store/configureStore';
import { coversOf } from './homeLayout';

/** The name of the section that a home shows, over a dot for each of its sections. */
export function ListImageTitleView({ sIndex }: { sIndex: number }) {
  const home = useNewsSelector(({ sectionList }) => sectionList[sIndex]);
  const sections = home ? coversOf(home) : [];
  const current = home?.currentTabIndex ?? 0;
  if (sections.length === 0) return null;
  return (
    <View style={[styles.title, isIOS() ? styles.centred : null]}>
      <CommonTitle title={sections[current]?.name} />
      {sections.length > 1 ? (
        <View style={styles.dots}>
          {sections.map((_section, index) => (
            <View key={index} style={styles.place}>
              <View style={[styles.dot, index === current ? styles.currentDot : null]} />
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, justifyContent: 'center' },
  centred: { alignItems: 'center' },
  dots: { flexDirection: 'row', maxWidth: '100%', marginTop: 5 },
  // Many dots move together, to keep clear of the header's buttons.
  place: { flexShrink: 1, width: 7 },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: StaticColor.COLOR4 },
  currentDot: { backgroundColor: '#5c5c5c' },
});
