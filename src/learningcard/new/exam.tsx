import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import { Counter } from '../Counter';
import { DetailRow } from '../DetailRow';
import { ExamTime } from '../ExamTime';
import { isGiven } from '../isGiven';
import bg2 from '../res/bg2.png';
import bg3 from '../res/bg3.png';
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

const IN_PROGRESS = 2;

export const exam: CardFamily = { Row, Pad, Column };

function Row({ look, card }: LayoutProps) {
  const { courseTitle, title, detail, pill } = LOOKS[look];
  return (
    <CardRow
      look={look}
      card={card}
      placeholder={placeholder(look, card)}
      style={look === 'x' ? undefined : card.style}
      titleStyle={look === 'x' ? courseTitle : title}
      onCover={look === 'v' ? <TagPill text={card.label10} color={card.tabColor?.resourceTagColor} /> : null}
    >
      <DetailRow>
        <ExamTime time={card.label02} period={card.label05} periodColor={pill} textStyle={detail} />
        {look === 'x' ? null : <QZText style={detail}>{card.passStatus}</QZText>}
      </DetailRow>
      <DetailRow follows>
        {look === 'v' ? <TimeAndPrice card={card} /> : <PeopleAndState look={look} card={card} />}
      </DetailRow>
    </CardRow>
  );
}

function TimeAndPrice({ card }: { card: CardProps }) {
  return (
    <>
      <TimeLine card={card} instead={card.label03} style={LOOKS.v.detail} timeStyle={styles.grey} />
      <Money look={LOOKS.v} {...moneyOf(card)} lead={card.label13} rest={card.label14} />
    </>
  );
}

function PeopleAndState({ look, card }: LayoutProps) {
  const { accent, detail, icons } = LOOKS[look];
  const { label03, label04, object, userCountIcon } = card;
  const open = look === 'x' && card.isNewUi && card.timeMainColor ? card.timeMainColor : accent;
  const color = Number(object?.time_status) === IN_PROGRESS ? open : StaticColor.COLOR4;
  const hasIcon = userCountIcon !== '';
  return (
    <>
      {isGiven(label03) ? (
        <Counter
          text={label03}
          icon={hasIcon ? pictureOf(card.image02) : undefined}
          defaultIcon={hasIcon ? icons.icon_user : undefined}
          textStyle={detail}
        />
      ) : null}
      <QZText style={[detail, look === 'x' && styles.light, { color }]}>{label04}</QZText>
    </>
  );
}

function Pad({ look, card }: LayoutProps) {
  const { detail } = LOOKS[look];
  return (
    <PadCell
      card={card}
      placeholder={placeholder(look, card)}
      style={card.style}
      onCover={<TagPill large text={card.label10} color={card.tabColor?.resourceTagColor} />}
    >
      <TimeLine card={card} instead={card.label03} color={card.timeMainColor} style={detail} />
      {look === 'toc' ? (
        <QZText style={[detail, { color: card.statusColor ?? StaticColor.COLOR2 }]}>{card.label04}</QZText>
      ) : (
        <Money look={PAD_MONEY} {...moneyOf(card)} />
      )}
    </PadCell>
  );
}

function Column({ look, card }: LayoutProps) {
  return (
    <ColumnCell card={card} placeholder={placeholder(look, card)}>
      <FirstCounter look={look} card={card} />
    </ColumnCell>
  );
}

function placeholder(look: Look, card: CardProps) {
  if (card.is_ink && look !== 'x') return undefined;
  return placeholderOf(card, bg3) ?? card.imageBg2 ?? bg2;
}

function moneyOf({ label06, label09, tabColor }: CardProps) {
  return { price: label06, free: label09, tabColor };
}

const styles = StyleSheet.create({
  grey: { color: StaticColor.COLOR4 },
  light: { fontWeight: '300' },
});
