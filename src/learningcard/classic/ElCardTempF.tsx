import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import bookCover from '../res/bg1.png';
import { CardRow, type ClassicCardProps } from './CardRow';

export interface ElCardTempFProps extends ClassicCardProps {
  defaultCover?: number;
  description?: string;
}

/** The classic card of a recommendation. */
export function ElCardTempF({ defaultCover = bookCover, description, ...card }: ElCardTempFProps) {
  return (
    <CardRow {...card} defaultCover={defaultCover} titleLines={2}>
      <QZText style={styles.description} numberOfLines={2}>
        {description}
      </QZText>
    </CardRow>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 4, fontSize: 12, color: StaticColor.COLOR4 },
});
