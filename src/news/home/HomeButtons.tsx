import { StyleSheet, View } from 'react-native';
import type { NewsNavigator } from '../navigator';
import { SearchMenu } from '../views/SearchMenu';
import { AuditItem } from './AuditItem';
import { NavMoreMenu } from './NavMoreMenu';

export interface HomeButtonsProps {
  navigator: NewsNavigator;
  bizContextId?: string;
  /** The home whose covers a button opens. */
  index?: number;
}

/** What stands on the right of a news home's header. */
export function HomeButtons({ navigator, bizContextId, index }: HomeButtonsProps) {
  return (
    <View style={styles.row}>
      {index === undefined ? null : <NavMoreMenu index={index} />}
      <SearchMenu bizContextId={bizContextId} />
      <AuditItem bizContextId={bizContextId} navigator={navigator} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', paddingEnd: 6 } });
