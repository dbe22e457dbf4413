import { memo } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Grid } from '#/common/views/widget/Grid';
import { Image } from '#/common/views/widget/image/Image';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator } from '../navigator';
import morePicture from '../res/more.png';
import { useNewsSelector } from '../store/configureStore';
import type { PraiseInfo } from '../store/praise';
import { texts } from '../texts';
import { SectionHeader } from '../views/SectionHeader';
import { PraiseCell, useAvatarSize } from './PraiseCell';

const PER_ROW = 5;

export interface PraiseContainerProps {
  newsId: string;
  navigator: NewsNavigator;
  /** A page with all of them. Else a strip with the first few. */
  isFull: boolean;
}

const NOBODY: readonly PraiseInfo[] = [];

/** Who likes a news, as far as the store knows. */
export const PraiseContainer = memo(function PraiseContainer(props: PraiseContainerProps) {
  const { newsId, isFull, navigator } = props;
  const data = useNewsSelector(({ praise }) => praise[newsId]?.data ?? NOBODY);

  const title = texts.praise.headTitle;
  const header = <SectionHeader title={title} accessibilityLabel={texts.accessible.praiseTitle} />;
  const grid = (people: readonly (PraiseInfo | 'more')[]) => (
    <Grid
      data={people}
      itemsPerRow={PER_ROW}
      rowGap={10}
      style={styles.grid}
      renderItem={(person) =>
        person === 'more' ? <More onPress={openAll} /> : <PraiseCell key={person.uid} uid={person.uid} />
      }
    />
  );
  const openAll = () =>
    navigator.push({ routeName: RouteName.Praise, text: title, passProps: { newsId, isFull: true } });

  if (isFull) {
    return (
      <ScrollView>
        {header}
        {grid(data)}
      </ScrollView>
    );
  }
  if (data.length === 0) return null;
  return (
    <View>
      {header}
      {grid(data.length < PER_ROW ? data : [...data.slice(0, PER_ROW - 1), 'more'])}
      <View style={styles.line} />
    </View>
  );
});

function More({ onPress }: { onPress: () => void }) {
  const size = useAvatarSize();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={texts.accessible.praiseMore}
      style={styles.more}
      onPress={onPress}
    >
      <Image source={morePicture} resizeMode="contain" style={{ width: size, height: size }} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: 5, paddingVertical: 10 },
  more: { alignItems: 'center', padding: 5 },
  line: { height: 1, marginHorizontal: 10, backgroundColor: '#dee9ed' },
});
