import { memo, useCallback, useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { createLatest } from '#/common/utils/createLatest';
import { DebugLog } from '#/common/utils/DebugLog';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isGuestMode } from '#/host/user';
import * as FontSize from '#/skin/FontSize';
import { fetchBalance } from './api';
import { texts } from './texts';

const UNKNOWN = '--';

export interface BalanceViewHandle {
  refreshBalanceView: () => void;
  /** Shows none until the next one is there. */
  forgetBalance: () => void;
}

/** What the user can spend in the shop. */
export const BalanceView = memo(function BalanceView({ ref }: { ref?: Ref<BalanceViewHandle> }) {
  const [balance, setBalance] = useState(UNKNOWN);
  const [begin] = useState(createLatest);

  const refreshBalanceView = useCallback(() => {
    const isNewest = begin();
    balanceOfUser().then(
      (answer) => {
        // What comes late may be the balance of who has logged out meanwhile.
        if (isNewest()) setBalance(answer);
      },
      (error: unknown) => DebugLog.log('No news of the balance', error),
    );
  }, [begin]);
  useEffect(refreshBalanceView, [refreshBalanceView]);
  useImperativeHandle(ref, () => ({ refreshBalanceView, forgetBalance: () => setBalance(UNKNOWN) }), [
    refreshBalanceView,
  ]);

  return (
    <View style={styles.row}>
      <QZText style={styles.label}>{texts.SocialShopMainPage.balance}</QZText>
      <QZText numberOfLines={1} style={styles.balance}>
        {balance}
      </QZText>
    </View>
  );
});

async function balanceOfUser(): Promise<string> {
  if (await isGuestMode()) return UNKNOWN;
  return (await fetchBalance())?.balance ?? UNKNOWN;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    minHeight: 44,
    paddingHorizontal: 15,
    backgroundColor: StaticColor.COLOR7,
  },
  label: { fontSize: FontSize.CHARACTER5 },
  balance: { flexShrink: 1, fontSize: FontSize.CHARACTER13, fontWeight: 'bold' },
});
