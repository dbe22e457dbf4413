import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import { Counter } from '../Counter';
import { DetailRow } from '../DetailRow';
import { isGiven } from '../isGiven';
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
  const text = [styles.text, small && styles.smallText];
  return (
    <>
      <View style={styles.free}>
        <QZText style={styles.description} numberOfLines={2}>
          {description}
        </QZText>
      </View>
      <DetailRow>
        {isGiven(userCount) ? (
          <Counter
            style={styles.counter}
            textStyle={text}
            text={userCount}
            icon={userCount ? pictureOf(userCountIcon) : undefined}
            defaultIcon={userCount ? user : undefined}
          />
        ) : null}
        {children}
        <Price commodity={commodity} style={text} />
      </DetailRow>
    </>
  );
}

function Price({ commodity, style }: { commodity: Commodity | undefined; style: StyleProp<TextStyle> }) {
  if (!commodity || commodity.is_free) {
    return <QZText style={[style, styles.freeOfCharge]}>{commodity ? Lang.free : FILLER}</QZText>;
  }
  return <QZText style={[style, styles.amount]}>{commodity.display_amount || ''}</QZText>;
}

const styles = StyleSheet.create({
  free: { flex: 1, marginTop: 4 },
  description: { fontSize: 12, color: StaticColor.COLOR4 },
  counter: { flexGrow: 1 },
  text: { fontSize: 12, color: StaticColor.COLOR2 },
  smallText: { fontSize: 10 },
  freeOfCharge: { color: '#5eb51a' },
  amount: { color: StaticColor.COLOR14 },
});
