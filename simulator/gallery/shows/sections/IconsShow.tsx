import { StyleSheet } from 'react-native';
import { SECTION_TYPE_NAVI_ICON_NEW, SHOW_TYPE_GRID, SHOW_TYPE_SCROLL } from '#/channel/constants/Constants';
import {
  DISPLAY_TYPE_ALL,
  DISPLAY_TYPE_IMAGE,
  DISPLAY_TYPE_TEXT,
  IconNav,
  XIconNav,
} from '#/channel/sections/iconNavs';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Kind, ShowPage } from '../../ShowPage';
import { sectionOf } from './samples';

const LOOKS = {
  经典: { Nav: IconNav },
  V: { Nav: IconNav, isNewUi: true },
  X: { Nav: XIconNav },
};

const ICONS = [
  ...(sectionOf(SECTION_TYPE_NAVI_ICON_NEW)?.section_data_list ?? []),
  { title: '一个放不下的长名字，写不完' },
].map(({ mobile_picture_url, title }) => ({ icon: mobile_picture_url, name: title }));

const KINDS = {
  网格: { title: '快捷入口', showType: SHOW_TYPE_GRID, displayType: DISPLAY_TYPE_IMAGE, column: 4 },
  一行: { showType: SHOW_TYPE_SCROLL, displayType: DISPLAY_TYPE_IMAGE, column: 3 },
  可滑动: { showType: SHOW_TYPE_SCROLL, displayType: DISPLAY_TYPE_IMAGE, column: 6 },
  只有图标: { showType: SHOW_TYPE_SCROLL, displayType: DISPLAY_TYPE_TEXT, column: 6 },
  只有名称: { showType: SHOW_TYPE_SCROLL, displayType: DISPLAY_TYPE_ALL, column: 6 },
};

/** The shortcuts of a channel in each look. */
export function IconsShow() {
  return (
    <ShowPage>
      {(tell) =>
        Object.entries(LOOKS).map(([look, { Nav, ...flags }]) =>
          Object.entries(KINDS).map(([kind, settings]) => (
            <Kind key={look + kind} name={`${look} · ${kind}`}>
              <Nav
                {...flags}
                {...settings}
                items={ICONS}
                style={styles.section}
                onItemClick={tell('onItemClick')}
              />
            </Kind>
          )),
        )
      }
    </ShowPage>
  );
}
IconsShow.screenName = '图标导航';
IconsShow.qzNavigationOptions = { title: '图标导航' };

const styles = StyleSheet.create({ section: { backgroundColor: StaticColor.COLOR7 } });
