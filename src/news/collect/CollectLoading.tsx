import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useNewsSelector } from '../store/configureStore';

/** Lies over the page of a news while that is added to the favourites, or removed. */
export function CollectLoading({ newsId }: { newsId: string }) {
  const isHandling = useNewsSelector(({ collect }) => collect[newsId]?.isHandling);
  if (!isHandling) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color="#ffffff" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  box: { padding: 25, borderRadius: 10, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
