import { StyleSheet } from 'react-native';
import networkError from '../res/network_err.png';
import noNews from '../res/no_news.png';
import { texts } from '../texts';
import { EmptyView } from './EmptyView';

export interface NewsListEmptyCellProps {
  hasError: boolean;
  /** What there is none of. */
  title?: string;
}

/** Stands in the place of what is not there: the rows of a list, or the sections of a home. */
export function NewsListEmptyCell({ hasError, title = texts.newsList.noNews }: NewsListEmptyCellProps) {
  if (hasError) return <EmptyView title={texts.common.networkError} imageSource={networkError} />;
  return <EmptyView title={title} imageSource={noNews} imageStyle={styles.image} />;
}

const styles = StyleSheet.create({ image: { width: 67, height: 86 } });
