import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { StarRow } from '#/common/views/widget/StarRow';
import { AppButton } from '../AppButton';
import { isGiven } from '../isGiven';
import bg4 from '../res/bg4.png';
import { ResourceType } from '../resourceTypes';
import type { CardFamily, LayoutProps } from './CardFamily';
import type { CardProps } from './CardProps';
import { CardRow } from './CardRow';
import { ColumnCell } from './ColumnCell';
import { LOOKS } from './looks';
import { PadCell } from './PadCell';

/* Apps, which the card installs and opens. */

export const app: CardFamily = { Row, Pad, Column };

function Row({ look, card }: LayoutProps) {
  const { accent, appTitle, appDetail } = LOOKS[look];
  return (
    <CardRow
      look={look}
      card={card}
      picture="appIcon"
      placeholder={placeholder(card)}
      titleStyle={appTitle}
      titleLines={1}
      onCard={
        <AppButton
          installCaption={card.label05}
          downloadUrl={card.label06}
          packageName={card.label07}
          openCaption={card.label08}
          isIndirect={card.resType === ResourceType.APPLICATION}
          accent={accent}
          style={styles.button}
        />
      }
    >
      <QZText style={[appDetail, styles.description]} numberOfLines={1}>
        {card.label02}
      </QZText>
      <Rating look={look} card={card} style={styles.below} />
    </CardRow>
  );
}

function Pad({ look, card }: LayoutProps) {
  return (
    <PadCell card={card} placeholder={placeholder(card)} titleStyle={LOOKS[look].appTitle}>
      <Rating look={look} card={card} />
    </PadCell>
  );
}

function Column({ look, card }: LayoutProps) {
  const { appTitle, appDetail } = LOOKS[look];
  return (
    <ColumnCell card={card} placeholder={placeholder(card)} titleStyle={appTitle}>
      {isGiven(card.label04) ? (
        <View style={styles.size}>
          <QZText style={appDetail}>{card.label04}</QZText>
        </View>
      ) : null}
    </ColumnCell>
  );
}

function Rating({ look, card, style }: LayoutProps & { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.rating, style]}>
      <StarRow value={card.label03} />
      <QZText style={LOOKS[look].appDetail}>{card.label04}</QZText>
    </View>
  );
}

function placeholder(card: CardProps) {
  return card.is_ink ? undefined : bg4;
}

const styles = StyleSheet.create({
  button: { marginTop: 12.5, marginStart: 15, marginEnd: 5 },
  description: { marginTop: 4, marginEnd: 10 },
  rating: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  below: { marginTop: 8 },
  size: { minWidth: 55 },
});
