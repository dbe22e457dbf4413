import clamp from 'lodash/clamp';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabView } from '#/tabview/TabView';
import type { NewsNavigator } from '../navigator';
import type { PhotoInfo } from './newsDetailData';
import { PhotoInfoCell } from './PhotoInfoCell';

export interface PhotosNewsDetailProps {
  photoInfos: readonly PhotoInfo[];
  /** The photo that shows first, from 0. */
  index?: number;
  onTap?: () => void;
  navigator: NewsNavigator;
  bizContextId: string | undefined;
}

/** So many photos before and after the one that shows stay in memory: a phone has no room for a large set. */
const IN_REACH = 2;

/** Photos to leaf through. */
export function PhotosNewsDetail({ photoInfos, index = 0, ...props }: PhotosNewsDetailProps) {
  const [isZoomed, setZoomed] = useState(false);
  const [current, setCurrent] = useState(() => clamp(index, 0, photoInfos.length - 1));
  return (
    <TabView
      initialPage={index}
      renderTabBar={() => null}
      scrollEnabled={!isZoomed}
      onScroll={(position) => setCurrent(Math.round(position))}
      style={styles.pager}
    >
      {photoInfos.map((photoInfo, place) => (
        <PhotoInfoCell
          // One picture may stand in a set twice.
          key={photoInfo.index}
          photoInfo={photoInfo}
          isInReach={Math.abs(place - current) <= IN_REACH}
          onZoom={setZoomed}
          {...props}
        />
      ))}
    </TabView>
  );
}

const styles = StyleSheet.create({ pager: { backgroundColor: '#000000' } });
