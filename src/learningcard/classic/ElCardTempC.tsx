import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import { Counter } from '../Counter';
import { DetailRow } from '../DetailRow';
import { ExamTime } from '../ExamTime';
import { isGiven } from '../isGiven';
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
      <DetailRow follows>
        <ExamTime time={time} period={isPeriodic ? Lang.period : undefined} textStyle={styles.text} />
        <QZText style={styles.text}>{passStatus}</QZText>
      </DetailRow>
      <DetailRow>
        {isGiven(userCount) ? (
          <Counter
            textStyle={styles.text}
            text={userCount}
            icon={pictureOf(userCountIcon)}
            defaultIcon={userCountIcon === '' ? undefined : user}
          />
        ) : null}
        <QZText style={[styles.text, { color: statusColor }]}>{status}</QZText>
      </DetailRow>
    </CardRow>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 12, lineHeight: 18, color: StaticColor.COLOR2 },
});
