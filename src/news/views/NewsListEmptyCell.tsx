import { StyleSheet } from 'react-native';
import { useRetry } from '#/common/utils/useRetry';
import networkError from '../res/network_err.png';
import noNews from '../res/no_news.png';
import { texts } from '../texts';
import { EmptyView } from './EmptyView';

export interface NewsListEmptyCellProps {
  hasError: boolean;
  /** What there is none of. */
  title?: string;
  /** Loads it once the session is renewed. */
  onRetry?: () => void;
}

/** Stands in the place of what is not there: the rows of a list, or the sections of a home. */
export function NewsListEmptyCell({
  hasError,
  title = texts.newsList.noNews,
  onRetry,
}: NewsListEmptyCellProps) {
  if (hasError) return <Failure onRetry={onRetry} />;
  return <EmptyView title={title} imageSource={noNews} imageStyle={styles.image} />;
}

function Failure({ onRetry }: Pick<NewsListEmptyCellProps, 'onRetry'>) {
  useRetry(onRetry);
  return <EmptyView title={texts.common.networkError} imageSource={networkError} />;
}

const styles = StyleSheet.create({ image: { width: 67, height: 86 } });
