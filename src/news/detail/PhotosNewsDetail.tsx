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

/** Photos to leaf through. */
export function PhotosNewsDetail({ photoInfos, index, ...props }: PhotosNewsDetailProps) {
  const [isZoomed, setZoomed] = useState(false);
  return (
    <TabView initialPage={index} renderTabBar={() => null} scrollEnabled={!isZoomed} style={styles.pager}>
      {photoInfos.map((photoInfo) => (
        // One picture may stand in a set twice.
        <PhotoInfoCell key={photoInfo.index} photoInfo={photoInfo} onZoom={setZoomed} {...props} />
      ))}
    </TabView>
  );
}

const styles = StyleSheet.create({ pager: { backgroundColor: '#000000' } });
