import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Color } from './Color';
import { Font } from './Font';
import { NavigatorImage } from './NavigatorImage';
import type { MenuItem } from './types';

export interface NavigatorMenuProps extends Pick<MenuItem, 'title' | 'image' | 'view' | 'style'> {
  /** Kept for callers; every row is laid out alike. */
  menuLayout?: unknown;
}

/** What one row of the header's overflow list shows: a view of the caller's, or picture and title. */
export function NavigatorMenu({ title, image, view, style }: NavigatorMenuProps) {
  return (
    <View style={[styles.row, style?.item]}>
      {view ?? (
        <>
          {image ? <NavigatorImage image={image} style={[styles.image, style?.image]} /> : null}
          {title ? (
            <QZText numberOfLines={1} style={[styles.title, style?.title]}>
              {title}
            </QZText>
          ) : null}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  image: { width: 20, height: 20, marginEnd: 8 },
  title: { ...Font.font14, color: Color.color1, flexShrink: 1 },
});
