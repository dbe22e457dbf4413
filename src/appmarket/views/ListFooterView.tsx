import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ListFoot } from '#/common/views/widget/ListFoot';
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
  switch (loadState) {
    case ListFooterView.STATE_LOADING:
      return <ListFoot isLoading text={loadtips} style={styles.row} />;
    case ListFooterView.STATE_NO_MORE_DATE:
      return <ListFoot text={nodataTips} style={styles.end} />;
    default:
      return <ListFoot text={errortips} style={styles.row} onPress={retryOnClick} />;
  }
}

ListFooterView.STATE_LOADING = 1;
ListFooterView.STATE_NO_MORE_DATE = 2;
ListFooterView.STATE_LOAD_FAIL = 3;

const styles = StyleSheet.create({
  row: { minHeight: 44, backgroundColor: StaticColor.COLOR7 },
  end: { minHeight: 44, backgroundColor: StaticColor.COLOR10 },
});
