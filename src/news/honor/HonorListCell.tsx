import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ContentImage } from '#/common/views/widget/image/ContentImage';
import { Toast } from '#/common/views/widget/Toast';
import { isOnline } from '#/host/network';
import * as FontSize from '#/skin/FontSize';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator } from '../navigator';
import type { NewsItem } from '../records';
import { WIDE_PICTURE } from '../sizes';
import { texts } from '../texts';

export interface HonorListCellProps {
  rowData: NewsItem;
  navigator: NewsNavigator;
  showDeleteBtn: boolean;
  onDelete: (honor: NewsItem) => void;
}

/** An honour of a class; it opens as a news. */
export const HonorListCell = memo(function HonorListCell(props: HonorListCellProps) {
  const { rowData: honor, navigator, showDeleteBtn, onDelete } = props;
  const open = async () => {
    if (!(await isOnline())) return Toast.show(texts.common.notConnectedTip);
    const text = texts.navBarTitleList.newsDetail;
    navigator.push({ routeName: RouteName.NewsDetail, text, passProps: { newsId: honor.id } });
  };
  return (
    // As one element, the row would keep its button from screen readers.
    <TouchableOpacity
      accessible={!showDeleteBtn}
      accessibilityRole={showDeleteBtn ? undefined : 'button'}
      style={styles.row}
      onPress={open}
    >
      <QZText numberOfLines={2} style={styles.title}>
        {honor.title}
      </QZText>
      {honor.thumbnail ? <ContentImage dentryId={honor.thumbnail} style={styles.picture} /> : null}
      {showDeleteBtn ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${texts.common.delete} ${honor.title}`}
          style={styles.button}
          onPress={() => onDelete(honor)}
        >
          <QZText style={styles.delete}>{texts.common.delete}</QZText>
        </TouchableOpacity>
      ) : null}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 60, padding: 10, backgroundColor: StaticColor.COLOR7 },
  title: { fontSize: FontSize.CHARACTER13, lineHeight: 25 },
  picture: { ...WIDE_PICTURE, marginTop: 6, backgroundColor: StaticColor.COLOR10 },
  button: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 20 },
  delete: { color: StaticColor.COLOR13, fontSize: 20 },
});
