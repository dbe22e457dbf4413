import { memo } from 'react';
import { ActivityIndicator, Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import loadingPicture from '#/common/res/loading_logo_l.gif';
import { sameIn } from '#/common/utils/sameIn';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface LoadingStateProps {
  style?: StyleProp<ViewStyle>;
  icon?: number;
  iconPosition?: 'top' | 'left';
  /** The picture in place of the spinner. */
  showIcon?: boolean;
  title?: string;
}

/** Shows while a page loads. */
export const LoadingState = memo(
  function LoadingState({
    style,
    icon = loadingPicture,
    iconPosition = 'top',
    showIcon = false,
    title = '加载中...',
  }: LoadingStateProps) {
    const onTop = iconPosition === 'top';
    return (
      <View style={[styles.panel, showIcon && onTop ? styles.column : null, style]}>
        {showIcon ? (
          <Image source={icon} style={onTop ? styles.iconAbove : styles.iconBefore} />
        ) : (
          <ActivityIndicator color={StaticColor.COLOR14} />
        )}
        <QZText style={styles.title}>{title}</QZText>
      </View>
    );
  },
  sameIn<LoadingStateProps>('style', 'title'),
);

const styles = StyleSheet.create({
  panel: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  column: { flexDirection: 'column' },
  iconAbove: { width: 40, height: 40, marginBottom: 10 },
  iconBefore: { width: 30, height: 30, marginEnd: 10 },
  title: { marginStart: 10, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER5 },
});
