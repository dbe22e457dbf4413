import * as StaticColor from './StaticColor';

/** The colours of the skin by the keys under which the host's skins know them. */
export const skinColors: Readonly<Record<string, string>> = {
  navigation_title_bg_color: StaticColor.COLOR10,
  navigation_title_main_color: StaticColor.COLOR1,
  navigation_title_second_bg_color: StaticColor.COLOR7,
  navigation_title_second_color: StaticColor.COLOR2,
  navigation_title_second_pressed_color: StaticColor.COLOR14,
  navigation_title_second_line_color: StaticColor.COLOR14,
};
