import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from '../texts';

export interface ListFooterViewProps {
  loadState: number;
  /** In place of the usual words for each state. */
  loadtips?: string;
  errortips?: string;
  nodataTips?: string;
  retryOnClick?: () => void;
}

/** Stands below a list and says whether there is more. After a failure a tap tries again. */
export function ListFooterView({
  loadState,
  loadtips = LangComponent.ern_am_load_more,
  errortips = LangComponent.ern_am_network_error_retry,
  nodataTips = LangComponent.ern_am_no_more_data,
  retryOnClick,
}: ListFooterViewProps) {
  const isLoading = loadState === ListFooterView.STATE_LOADING;
  const isEnd = loadState === ListFooterView.STATE_NO_MORE_DATE;
  return (
    <TouchableOpacity
      disabled={isLoading || isEnd}
      style={[styles.row, isEnd ? styles.end : null]}
      onPress={retryOnClick}
    >
      {isLoading ? <ActivityIndicator color={StaticColor.COLOR14} /> : null}
      <QZText style={styles.text}>{isLoading ? loadtips : isEnd ? nodataTips : errortips}</QZText>
    </TouchableOpacity>
  );
}

ListFooterView.STATE_LOADING = 1;
ListFooterView.STATE_NO_MORE_DATE = 2;
ListFooterView.STATE_LOAD_FAIL = 3;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    minHeight: 44,
    backgroundColor: StaticColor.COLOR7,
  },
  end: { backgroundColor: StaticColor.COLOR10 },
  text: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
