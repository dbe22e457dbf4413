import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { listen } from '#/host/eventCenter';
import { ElLearningCard } from '#/learningcard/ElLearningCard';
import { readResource } from '#/learningcard/records';
import { timeTexts } from '#/learningcard/timeTexts';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import { RECOMMENDATIONS, RESOURCES } from '../../../../service/samples/resources';

const ITEMS = [...RESOURCES, ...RECOMMENDATIONS].map(readResource);

/** Every sample resource on its classic card. */
export class ClassicCardsShow extends QZNavigatorScreen {
  static override screenName = '经典学习卡片';
  static override qzNavigationOptions = () => ({ title: '经典学习卡片' });

  override render() {
    return <Cards />;
  }
}

function Cards() {
  // A card asks whether its app is installed when it is drawn again.
  const [installed, setInstalled] = useState(0);
  useEffect(() => listen('APP_MARKET_EVENT_DOWNLOAD_APP', () => setInstalled((count) => count + 1)), []);

  return (
    <FlatList
      data={ITEMS}
      extraData={installed}
      keyExtractor={(item) => String(item.unit_id)}
      renderItem={({ item }) => <ElLearningCard {...item} {...timeTexts(item)} />}
      ItemSeparatorComponent={Divider}
    />
  );
}

function Divider() {
  return <View style={styles.divider} />;
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: StaticColor.COLOR9 },
});
