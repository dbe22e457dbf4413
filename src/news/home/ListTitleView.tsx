import { asText } from '#/host/json';
import { CommonTitle } from '#/skin/CommonTitle';
import { CmpConfigKey } from '../constants/CmpConfigKey';
import { useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { showsCovers } from './homeLayout';
import { ListImageTitleView } from './ListImageTitleView';

export interface ListTitleViewProps {
  /** The home's tab on the main page. */
  index: number;
  overRideTitle?: string;
}

/** The title of a news home: that of the section that shows, where the bar does not tell, else the component's. */
export function ListTitleView({ index, overRideTitle }: ListTitleViewProps) {
  const isCover = useNewsSelector(({ sectionList }) => showsCovers(sectionList[index]));
  const properties = useNewsSelector(({ config }) => config.properties);
  if (isCover) return <ListImageTitleView sIndex={index} />;
  const configured = properties && (asText(properties[CmpConfigKey.TITLE]) || texts.navBarTitleList.newsList);
  return <CommonTitle title={overRideTitle || configured} />;
}
