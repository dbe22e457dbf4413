import { ScrollView } from 'react-native';
import { SECTION_TYPE_QZR } from '#/channel/constants/Constants';
import { ResmallView } from '#/channel/mall/ResmallView';
import { mallTops, sectionOf } from './samples';

/** A resource market in a channel. */
export function MallShow() {
  return (
    <ScrollView>
      <ResmallView Resmallsetting={sectionOf(SECTION_TYPE_QZR)?.setting} ResmallData={mallTops} />
    </ScrollView>
  );
}
MallShow.screenName = '资源商城';
MallShow.qzNavigationOptions = { title: '资源商城' };
