import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Counter } from '../Counter';
import { isGiven } from '../isGiven';
import { pictureOf } from '../pictureOf';
import examCover from '../res/bg2.png';
import user from '../res/user.png';
import { Lang } from '../texts';
import { CardRow, type ClassicCardProps } from './CardRow';

export interface ElCardTempCProps extends ClassicCardProps {
  time?: string;
  /** Comes again and again, which a pill says. */
  isPeriodic?: boolean;
  passStatus?: string;
  userCount?: string | null;
  /** The empty text leaves the icon out. */
  userCountIcon?: string | number;
  status?: string;
  statusColor?: string;
}

/** The classic card of an exam. */
export function ElCardTempC({
  time,
  isPeriodic,
  passStatus,
  userCount,
  userCountIcon = user,
  status,
  statusColor = StaticColor.COLOR2,
  ...card
}: ElCardTempCProps) {
  return (
    <CardRow {...card} defaultCover={examCover}>
      <View style={[styles.line, styles.free]}>
        <View style={styles.group}>
          <QZText style={styles.text}>{time}</QZText>
          {isPeriodic ? (
            <View style={styles.pill}>
              <QZText style={styles.pillText}>{Lang.period}</QZText>
            </View>
          ) : null}
        </View>
        <QZText style={styles.text}>{passStatus}</QZText>
      </View>
      <View style={styles.line}>
        {isGiven(userCount) ? (
          <Counter
            textStyle={styles.text}
            text={userCount}
            icon={pictureOf(userCountIcon)}
            defaultIcon={userCountIcon === '' ? undefined : user}
          />
        ) : null}
        <QZText style={[styles.text, { color: statusColor }]}>{status}</QZText>
      </View>
    </CardRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  free: { flex: 1, marginTop: 4 },
  group: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 4 },
  text: { fontSize: 12, lineHeight: 18, color: StaticColor.COLOR2 },
  pill: { height: 18, paddingHorizontal: 4, borderRadius: 2, backgroundColor: '#3298fd' },
  pillText: { fontSize: 12, lineHeight: 18, color: StaticColor.COLOR7 },
});
