import { StyleSheet } from 'react-native';
import networkError from '../res/network_err.png';
import noNews from '../res/no_news.png';
import { texts } from '../texts';
import { EmptyView } from './EmptyView';

/** Stands in the place of the rows of a list that has none. */
export function NewsListEmptyCell({ hasError }: { hasError: boolean }) {
  if (hasError) return <EmptyView title={texts.common.networkError} imageSource={networkError} />;
  return <EmptyView title={texts.newsList.noNews} imageSource={noNews} imageStyle={styles.image} />;
}

const styles = StyleSheet.create({ image: { width: 67, height: 86 } });
