import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { DetailRow } from '../DetailRow';
import comDef from '../res/com_def.png';
import type { CardFamily, LayoutProps } from './CardFamily';
import type { CardProps } from './CardProps';
import { CardRow } from './CardRow';
import { ColumnCell } from './ColumnCell';
import { FirstCounter } from './FirstCounter';
import { LOOKS } from './looks';
import { PadCell } from './PadCell';
import { TagPill } from './TagPill';
import { TimeLine } from './TimeLine';

/* Communities and questionnaires. */

export const community: CardFamily = { Row, Pad, Column };

function Row({ look, card }: LayoutProps) {
  return (
    <CardRow
      look={look}
      card={card}
      placeholder={placeholder(card)}
      style={look === 'x' ? undefined : card.style}
    >
      <QZText style={LOOKS[look].description} numberOfLines={1}>
        {card.label02}
      </QZText>
      <DetailRow>
        <FirstCounter look={look} card={card} />
      </DetailRow>
    </CardRow>
  );
}

function Pad({ look, card }: LayoutProps) {
  const { label03, label10, tabColor, timeMainColor } = card;
  return (
    <PadCell
      card={card}
      placeholder={placeholder(card)}
      style={card.style}
      onCover={<TagPill large text={label10} color={tabColor?.resourceTagColor} style={styles.tag} />}
    >
      <TimeLine card={card} instead={label03} color={timeMainColor} style={LOOKS[look].detail} />
    </PadCell>
  );
}

function Column({ look, card }: LayoutProps) {
  return (
    <ColumnCell card={card} placeholder={placeholder(card)}>
      <FirstCounter look={look} card={card} />
    </ColumnCell>
  );
}

function placeholder({ is_ink, defaultCover = comDef }: CardProps) {
  return is_ink ? undefined : defaultCover;
}

const styles = StyleSheet.create({ tag: { maxWidth: 80 } });
