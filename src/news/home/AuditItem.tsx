import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { format } from '#/common/utils/textTable';
import { useRetry } from '#/common/utils/useRetry';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { handleGuestMode } from '#/host/user';
import * as FontSize from '#/skin/FontSize';
import { skinColors } from '#/skin/skinColors';
import { DynamicColorKey } from '../constants/DynamicColorKey';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator } from '../navigator';
import { getAuditInfo } from '../store/auditActions';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { HeaderButton } from '../views/HeaderButton';

export interface AuditItemProps {
  bizContextId?: string;
  navigator: NewsNavigator;
}

/** Opens the user's audit messages, and tells how many there are. */
export function AuditItem({ bizContextId, navigator }: AuditItemProps) {
  const dispatch = useNewsDispatch();
  const { isLoading, count, ifDisabled } = useNewsSelector(({ audit }) => audit);
  const [hasFailed, setFailed] = useState(false);
  const countMessages = useCallback(
    () => void dispatch(getAuditInfo(bizContextId)).then((isCounted) => setFailed(!isCounted)),
    [dispatch, bizContextId],
  );
  useEffect(countMessages, [countMessages]);
  useRetry(hasFailed ? countMessages : undefined);

  if (ifDisabled) return null;
  if (isLoading) {
    const color = skinColors[DynamicColorKey.NAVIGATION_TITLE_MAIN_COLOR];
    return <ActivityIndicator color={color} style={styles.loading} />;
  }
  const open = async () => {
    if (await handleGuestMode()) return;
    const text = texts.navBarTitleList.auditList;
    navigator.push({ routeName: RouteName.AuditList, text, passProps: { bizContextId } });
  };
  const { auditItem, auditUnread } = texts.accessible;
  return (
    <HeaderButton
      picture="general_bottom_icon_chat_normal.png"
      accessibilityLabel={count > 0 ? `${auditItem},${format(auditUnread, count)}` : auditItem}
      // Without a user there is nothing to open.
      onPress={() => void open().catch(() => {})}
    >
      {count > 0 ? (
        <View style={styles.badge}>
          <QZText style={styles.count}>{count}</QZText>
        </View>
      ) : null}
    </HeaderButton>
  );
}

const styles = StyleSheet.create({
  loading: { width: 40, height: 40 },
  badge: {
    position: 'absolute',
    top: 3,
    end: 3,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    minHeight: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: StaticColor.COLOR13,
  },
  count: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER6 },
});
