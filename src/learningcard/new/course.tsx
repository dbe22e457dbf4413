import { Dimensions, StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Counter } from '../Counter';
import { CoverBadge } from '../CoverBadge';
import { CoverRibbon } from '../CoverRibbon';
import { DetailRow } from '../DetailRow';
import { isGiven } from '../isGiven';
import bg1 from '../res/bg1.png';
import bg5 from '../res/bg5.png';
import type { CardFamily, LayoutProps } from './CardFamily';
import type { CardProps } from './CardProps';
import { CardRow } from './CardRow';
import { ColumnCell } from './ColumnCell';
import { FirstCounter } from './FirstCounter';
import { LOOKS, PAD_MONEY, type Look } from './looks';
import { Money } from './Money';
import { PadCell } from './PadCell';
import { placeholderOf } from './placeholderOf';
import { TagPill } from './TagPill';
import { TimeLine } from './TimeLine';
import { useCoverKey } from './useCoverKey';

/* Courses, and all that is learned like one: trainings, plans, certificates, lecturers. */

const WINDOW_WIDTH = Dimensions.get('window').width;

export const course: CardFamily = { Row, Pad, Column };

function Row({ look, card }: LayoutProps) {
  const { description, courseTitle } = LOOKS[look];
  const Foot = FEET[look];
  return (
    <CardRow
      look={look}
      card={card}
      coverKey={useCoverKey()}
      placeholder={rowPlaceholder(look, card)}
      style={look === 'base' || look === 'toc' ? card.style : undefined}
      titleStyle={courseTitle}
      onCover={<CoverMark look={look} card={card} />}
      onCard={look === 'v' ? <View style={styles.divider} /> : null}
    >
      <QZText style={[description, styles.description]} numberOfLines={1}>
        {card.label02}
      </QZText>
      <Foot look={look} card={card} />
    </CardRow>
  );
}

function rowPlaceholder(look: Look, card: CardProps) {
  if (card.is_ink && look !== 'x') return undefined;
  const named = look === 'x' || (look !== 'v' && card.label07) ? placeholderOf(card, bg5) : undefined;
  return named ?? card.imageBg1 ?? card.defaultCover ?? bg1;
}

function CoverMark({ look, card }: LayoutProps) {
  if (look === 'x') return null;
  if (look === 'v') return <TagPill text={card.label10} color={tagColor(card)} />;
  if (card.label07) return <CoverRibbon text={card.label07} />;
  return card.label06 ? <CoverBadge text={card.label06} /> : null;
}

function tagColor({ label15, tabColor }: CardProps) {
  return label15 === 'tag_color_2'
    ? tabColor?.resourceTagColor2 || 'rgba(247,178,49,0.7)'
    : tabColor?.resourceTagColor;
}

const FEET = { base: BaseFoot, toc: TocFoot, v: VFoot, x: XFoot };

function BaseFoot({ look, card }: LayoutProps) {
  return (
    <>
      <DetailRow>
        <FirstCounter look={look} card={card} style={styles.half} textStyle={LOOKS[look].courseDetail} />
        <SecondCounter look={look} card={card} />
      </DetailRow>
      <Money look={LOOKS[look]} {...moneyOf(card)} listPrice={card.label17} />
    </>
  );
}

function TocFoot({ look, card }: LayoutProps) {
  return (
    <DetailRow>
      <FirstCounter look={look} card={card} style={styles.rest} textStyle={LOOKS[look].courseDetail} />
      <Money look={LOOKS[look]} {...moneyOf(card)} listPrice={card.label17} />
    </DetailRow>
  );
}

function VFoot({ look, card }: LayoutProps) {
  return (
    <DetailRow>
      <TimeLine card={card} instead={card.label04} style={LOOKS.v.courseDetail} timeStyle={styles.time} />
      <Money look={LOOKS[look]} {...moneyOf(card)} lead={card.label13} rest={card.label14} />
    </DetailRow>
  );
}

function XFoot({ look, card }: LayoutProps) {
  return (
    <DetailRow>
      <FirstCounter look={look} card={card} style={styles.column} textStyle={LOOKS[look].courseDetail} />
      <SecondCounter look={look} card={card} />
      <Money look={LOOKS[look]} {...moneyOf(card)} />
    </DetailRow>
  );
}

function moneyOf({ label05, label08, tabColor }: CardProps) {
  return { price: label05, free: label08, tabColor };
}

function SecondCounter({ look, card: { label04, image03 = '' } }: LayoutProps) {
  if (!isGiven(label04)) return null;
  const { icons, courseDetail } = LOOKS[look];
  return (
    <Counter
      text={label04}
      icon={icons[image03] ?? icons.icon_hour}
      style={styles.rest}
      textStyle={courseDetail}
    />
  );
}

function Pad({ card }: LayoutProps) {
  return (
    <PadCell
      card={card}
      coverKey={useCoverKey()}
      placeholder={card.is_ink ? undefined : (card.defaultCover ?? bg1)}
      windowWidth={WINDOW_WIDTH}
      style={card.style}
      onCover={<TagPill large text={card.label10} color={tagColor(card)} />}
      foot={
        <QZText style={[LOOKS.base.courseDetail, styles.time, styles.padFoot]} numberOfLines={1}>
          {card.label16}
        </QZText>
      }
    >
      <TimeLine card={card} instead={card.label04} style={LOOKS.base.courseDetail} timeStyle={styles.time} />
      <Money look={PAD_MONEY} {...moneyOf(card)} />
    </PadCell>
  );
}

function Column({ look, card }: LayoutProps) {
  return (
    <ColumnCell card={card} coverKey={useCoverKey()} placeholder={rowPlaceholder(look, card)}>
      <FirstCounter look={look} card={card} style={styles.column} textStyle={LOOKS[look].courseDetail} />
    </ColumnCell>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: 12 },
  divider: {
    position: 'absolute',
    start: 10,
    end: 10,
    bottom: 0,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR9,
  },
  column: { minWidth: 55 },
  half: { minWidth: '50%' },
  rest: { flexGrow: 1 },
  time: { color: StaticColor.COLOR4 },
  padFoot: { marginBottom: 6 },
});
