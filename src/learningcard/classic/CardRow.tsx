import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { pictureOf } from '#/common/views/widget/image/pictureOf';

/** What every classic card shows. */
export interface ClassicCardProps {
  style?: StyleProp<ViewStyle>;
  /** An address, or a packaged picture. */
  cover?: string | number;
  title?: string;
  intent?: () => void;
}

interface CardRowProps extends ClassicCardProps {
  defaultCover: number;
  coverStyle?: StyleProp<ImageStyle>;
  onCover?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  titleLines?: number;
  children?: ReactNode;
}

/** The frame of the classic cards: a cover, and beside it a title over what else there is to say. */
export function CardRow({
  style,
  cover,
  defaultCover,
  coverStyle,
  onCover,
  title,
  titleStyle,
  titleLines = 1,
  intent,
  children,
}: CardRowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={() => intent?.()}>
      <View style={styles.picture}>
        <Image source={pictureOf(cover)} defaultSource={defaultCover} style={[styles.cover, coverStyle]} />
        {onCover}
      </View>
      <View style={styles.texts}>
        <QZText style={[styles.title, titleStyle]} numberOfLines={titleLines}>
          {title}
        </QZText>
        {children}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 10, padding: 10, backgroundColor: StaticColor.COLOR7 },
  // What lies on the cover stays there beside higher texts.
  picture: { alignSelf: 'flex-start' },
  cover: { width: 120, height: 84, borderRadius: 5 },
  texts: { flex: 1 },
  title: { fontSize: 17 },
});
