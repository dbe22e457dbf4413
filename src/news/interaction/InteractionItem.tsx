import { StyleSheet, TouchableOpacity } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import * as FontSize from '#/skin/FontSize';

export interface InteractionItemProps {
  imageSource: number;
  text?: string | number;
  aLabel: string;
  onTap: () => void;
  /** Leaves out the text. */
  shouldHideInteraction?: boolean;
}

/** Something to do with a news, and how often it was done. */
export function InteractionItem(props: InteractionItemProps) {
  const { imageSource, text, aLabel, onTap, shouldHideInteraction } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={aLabel}
      style={styles.item}
      onPress={onTap}
    >
      <Image source={imageSource} resizeMode="contain" style={styles.icon} />
      {shouldHideInteraction ? null : <QZText style={styles.text}>{text}</QZText>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', height: 55, paddingHorizontal: 6 },
  icon: { width: 25, height: 25 },
  text: { marginStart: 3, fontSize: FontSize.CHARACTER5 },
});
