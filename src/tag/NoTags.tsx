import { StyleSheet } from 'react-native';
import commonPicture from '#/common/res/ele_empty_icon.png';
import * as StaticColor from '#/common/views/base/StaticColor';
import { StatePanel } from '#/common/views/widget/state/StatePanel';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import tabletPicture from './res/general_not_icon_content.png';
import newTabletPicture from './res/general_not_icon_content_new.png';
import xPicture from './res/general_not_icon_content_x.png';
import { Lang } from './texts';

/** Stands in the place of the groups where a tree has none. */
export function NoTags({ look }: { look: keyof typeof LOOKS }) {
  return (
    <StaticContainer>
      <StatePanel {...LOOKS[look]} title={Lang.noData} message={Lang.noDataTip} />
    </StaticContainer>
  );
}

const styles = StyleSheet.create({
  picture: { width: 128, height: 128 },
  newTabletPicture: { width: 170, height: 140 },
  xPicture: { width: 168, height: 100 },
  title: { marginTop: 10, fontSize: 14 },
  paleTitle: { marginTop: 10, color: StaticColor.COLOR2, fontSize: 14 },
  message: { marginTop: 10, color: StaticColor.COLOR4, fontSize: 12 },
});

const { title, message } = styles;
const LOOKS = {
  common: { picture: commonPicture, look: { picture: styles.picture, title: styles.paleTitle, message } },
  tablet: { picture: tabletPicture, look: { picture: styles.picture, title, message } },
  newTablet: { picture: newTabletPicture, look: { picture: styles.newTabletPicture, title, message } },
  x: { picture: xPicture, look: { picture: styles.xPicture, title, message } },
};
