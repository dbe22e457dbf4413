import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CardFrame, type CardContent } from './CardFrame';
import { LOOKS, type Look } from './looks';

interface CardRowProps extends CardContent {
  look: Look;
  picture?: 'cover' | 'appIcon';
  style?: StyleProp<ViewStyle>;
}

/** A row of a list: the cover, and the texts beside it. */
export function CardRow({ look, picture = 'cover', style, ...content }: CardRowProps) {
  const { row, title, [picture]: coverStyle } = LOOKS[look];
  return (
    <CardFrame
      titleLines={2}
      titleStyle={title}
      {...content}
      style={[styles.row, row, style]}
      coverStyle={coverStyle}
      textsStyle={styles.texts}
      dims={!content.card.is_ink || look === 'x'}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, alignSelf: 'stretch' },
});
