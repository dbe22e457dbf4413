import { StyleSheet, TouchableHighlight, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import type { DetailProps } from './types';

export interface TitleRowProps extends Pick<DetailProps, 'renderTitle'> {
  title?: string;
  /** Without one the title leads nowhere. */
  page?: string;
  onPress: () => void;
}

export function TitleRow({ title, page, renderTitle, onPress }: TitleRowProps) {
  if (!title) return null;
  return (
    renderTitle?.(title, page) || (
      <View style={styles.row}>
        <QZText accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </QZText>
        {page ? (
          <TouchableHighlight accessibilityRole="button" onPress={onPress}>
            <View style={styles.link}>
              <QZText style={styles.linkText}>点击跳转</QZText>
              <Arrow />
            </View>
          </TouchableHighlight>
        ) : null}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingStart: 10,
  },
  title: { flexShrink: 1, fontSize: FontSize.CHARACTER5 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    // The highlight is black and shows through what lies on it.
    backgroundColor: StaticColor.COLOR7,
  },
  linkText: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER5 },
});
