import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { DISPLAY_TYPE_TEXT, SHOW_TYPE_GRID, SHOW_TYPE_SCROLL } from '../constants/Constants';
import type { BlockProps } from '../pages/Page';
import { onSectionDataClick } from '../taps/onSectionDataClick';

const COLUMNS = 4;

export function IconsBlock({ page, section }: BlockProps) {
  const { type, section_data_list = [], setting: { data, display = {} } = {} } = section;
  const { column_num: column = COLUMNS, show_type: showType = SHOW_TYPE_GRID } = display;
  const { row_num: row = Math.ceil(section_data_list.length / column) } = display;
  const items = section_data_list.slice(0, showType === SHOW_TYPE_SCROLL ? column : column * row);
  const title = display.is_title_show ? data?.title || display.title : undefined;
  const { IconNav, windowBand } = page.variant;
  return (
    <>
      <IconNav
        style={styles.icons}
        title={title}
        isNewUi={page.isNewUi}
        items={items.map(({ mobile_picture_url: icon, title: name }) => ({ icon, name }))}
        showType={showType}
        displayType={display.display_type ?? DISPLAY_TYPE_TEXT}
        column={column}
        row={row}
        onItemClick={(index) => {
          const item = items[index];
          if (item) onSectionDataClick(page, item, type, title);
        }}
      />
      <View style={windowBand} />
    </>
  );
}

const styles = StyleSheet.create({ icons: { backgroundColor: StaticColor.COLOR7 } });
