import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { ModalDropdown } from '#/common/views/widget/ModalDropdown';
import * as FontSize from '#/skin/FontSize';
import { skinColors } from '#/skin/skinColors';
import { EventType } from '../constants/EventType';
import { emit } from '../events';
import arrowDown from '../res/general_arrow_down_icon_normal.png';
import { useNewsSelector } from '../store/configureStore';
import { useMainPageTab } from './useMainPageTab';

/** Leads from one news home of the organisation to another. */
export function MainPageShopDropDownView() {
  const tabs = useNewsSelector(({ mainPage }) => mainPage.data);
  const currentIndex = useMainPageTab();
  if (tabs.length < 2) return null;
  return (
    <ModalDropdown
      options={tabs}
      // A long name leaves the header's buttons their room.
      style={styles.trigger}
      dropdownStyle={styles.list}
      showsVerticalScrollIndicator={false}
      renderRow={({ title }, index) => (
        <View style={[styles.row, index === currentIndex ? styles.currentRow : null]}>
          <QZText numberOfLines={2} style={styles.name}>
            {title}
          </QZText>
        </View>
      )}
      onSelect={(_tab, index) => emit(EventType.MAIN_PAGE_SEGMENT_INDEX_CHANGE, index)}
    >
      <QZText numberOfLines={1} style={[styles.title, { color: skinColors.navigation_title_main_color }]}>
        {tabs[currentIndex]?.title}
      </QZText>
      <Image source={arrowDown} resizeMode="contain" style={styles.arrow} />
    </ModalDropdown>
  );
}

const styles = StyleSheet.create({
  trigger: { flexShrink: 1 },
  list: { width: 120 },
  row: { alignItems: 'center', padding: 10, backgroundColor: StaticColor.COLOR7 },
  currentRow: { backgroundColor: StaticColor.COLOR8 },
  name: { fontSize: FontSize.CHARACTER1, textAlign: 'center' },
  // As high as fingers need it.
  title: { flexShrink: 1, paddingVertical: 8, fontSize: FontSize.CHARACTER1 },
  arrow: { width: 15, height: 15, marginStart: 3 },
});
