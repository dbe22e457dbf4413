import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import { Counter } from '../Counter';
import { CoverBadge } from '../CoverBadge';
import { CoverRibbon } from '../CoverRibbon';
import { isGiven } from '../isGiven';
import bookCover from '../res/bg1.png';
import hour from '../res/hour.png';
import { SMALL_SCREEN } from '../smallScreen';
import { Lang } from '../texts';
import { CardRow, type ClassicCardProps } from './CardRow';
import { Details, type DetailsProps } from './Details';

export interface ElCardTempBProps extends ClassicCardProps, Omit<DetailsProps, 'small' | 'children'> {
  defaultCover?: number;
  period?: string | null;
  periodIcon?: string | number;
  /** Can be tried free, which the cover says in place of a member's discount. */
  experience?: boolean;
}

/** The classic card of a course. */
export function ElCardTempB({
  style,
  cover,
  defaultCover = bookCover,
  title,
  intent,
  period,
  periodIcon = hour,
  experience,
  ...details
}: ElCardTempBProps) {
  const hasDiscount = !experience && Number(details.commodity?.is_vip) === 1;
  const onCover = (
    <>
      {experience ? <CoverRibbon text={Lang.experience} /> : null}
      {hasDiscount ? <CoverBadge text={Lang.vipDiscount} /> : null}
    </>
  );
  return (
    <CardRow {...{ style, cover, defaultCover, title, intent, onCover }}>
      <Details {...details} small={SMALL_SCREEN}>
        {isGiven(period) ? (
          <Counter
            style={styles.period}
            textStyle={styles.text}
            text={period}
            icon={pictureOf(periodIcon)}
            defaultIcon={hour}
          />
        ) : null}
      </Details>
    </CardRow>
  );
}

const styles = StyleSheet.create({
  period: { flexGrow: 1 },
  text: { fontSize: SMALL_SCREEN ? 10 : 12, color: StaticColor.COLOR2 },
});
