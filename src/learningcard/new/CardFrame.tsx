import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { pictureOf } from '#/common/views/widget/image/pictureOf';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { CardProps } from './CardProps';

/** What a kind of card puts into a frame. */
export interface CardContent {
  card: CardProps;
  /** Shows where there is no cover, or none yet. */
  placeholder?: number;
  /** Another key makes another picture view. */
  coverKey?: number;
  onCover?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  titleLines?: number;
  /** Stands on the card, outside its touchable texts. */
  onCard?: ReactNode;
  /** Stands below the title. */
  children?: ReactNode;
}

interface CardFrameProps extends CardContent {
  style: StyleProp<ViewStyle>;
  coverStyle: StyleProp<ImageStyle>;
  textsStyle: StyleProp<ViewStyle>;
  /** Whether a press shows on the texts. */
  dims?: boolean;
}

/** A cover and texts, and one tap for all of it. */
export function CardFrame({
  card,
  placeholder,
  coverKey,
  onCover,
  titleStyle,
  titleLines = 1,
  onCard,
  style,
  coverStyle,
  textsStyle,
  dims = true,
  children,
}: CardFrameProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} style={[styles.card, style]} onPress={card.intent}>
      <View>
        <Image
          key={coverKey}
          style={coverStyle}
          source={pictureOf(card.image01)}
          defaultSource={placeholder}
        />
        {onCover}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={dims ? 0.2 : 1}
        style={textsStyle}
        onPress={card.intent}
      >
        <QZText style={titleStyle} numberOfLines={titleLines}>
          {card.label01}
        </QZText>
        {children}
      </TouchableOpacity>
      {onCard}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: StaticColor.COLOR7 },
});
