import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Counter } from '../Counter';
import { isGiven } from '../isGiven';
import { pictureOf } from '../pictureOf';
import type { Commodity } from '../records';
import user from '../res/user.png';
import { Lang } from '../texts';

/** As wide as the word for free, and nothing to see. */
const FILLER = '\u3000\u3000';

export interface DetailsProps {
  description?: string;
  userCount?: string | null;
  userCountIcon?: string | number;
  commodity?: Commodity;
  /** For the smallest screens. */
  small?: boolean;
  /** Further counters. */
  children?: ReactNode;
}

/** What a resource is about, and at the foot of its card who takes part and what it costs. */
export function Details({
  description,
  userCount,
  userCountIcon = user,
  commodity,
  small,
  children,
}: DetailsProps) {
  return (
    <>
      <View style={styles.free}>
        <QZText style={styles.description} numberOfLines={2}>
          {description}
        </QZText>
      </View>
      <View style={styles.foot}>
        {isGiven(userCount) ? (
          <Counter
            style={styles.counter}
            textStyle={[styles.text, small && styles.smallText]}
            text={userCount}
            icon={userCount ? pictureOf(userCountIcon) : undefined}
            defaultIcon={userCount ? user : undefined}
          />
        ) : null}
        {children}
        <Price commodity={commodity} small={small} />
      </View>
    </>
  );
}

function Price({ commodity, small }: Pick<DetailsProps, 'commodity' | 'small'>) {
  const style = [styles.text, small && styles.smallText];
  if (!commodity || commodity.is_free) {
    return <QZText style={[style, styles.freeOfCharge]}>{commodity ? Lang.free : FILLER}</QZText>;
  }
  return (
    <QZText
      style={[style, styles.amount, small && styles.smallAmount]}
      numberOfLines={1}
      // A price that is cut reads as another price.
      adjustsFontSizeToFit
    >
      {commodity.display_amount || ''}
    </QZText>
  );
}

const styles = StyleSheet.create({
  free: { flex: 1, marginTop: 4 },
  description: { fontSize: 12, color: StaticColor.COLOR4 },
  foot: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  counter: { flex: 1 },
  text: { fontSize: 12, color: StaticColor.COLOR2 },
  smallText: { fontSize: 10 },
  freeOfCharge: { color: '#5eb51a' },
  amount: { maxWidth: 65, color: StaticColor.COLOR14 },
  smallAmount: { maxWidth: 47 },
});
