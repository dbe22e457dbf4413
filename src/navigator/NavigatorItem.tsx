import { Component } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ImageStyle, StyleProp, TextStyle, TouchableOpacityProps } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Color } from './Color';
import { Font } from './Font';
import { NavigatorImage } from './NavigatorImage';
import type { MenuItem } from './types';

export interface NavigatorItemProps extends MenuItem, Pick<TouchableOpacityProps, 'accessibilityLabel'> {
  menuLayout?: unknown;
}

/** A button of the header: a view of the caller's, else a tinted picture, else a short title. */
export class NavigatorItem extends Component<NavigatorItemProps> {
  onPress = () => this.props.callback?.();

  renderImage(style: StyleProp<ImageStyle> = {}) {
    const { image, tintColor } = this.props;
    return image ? <NavigatorImage image={image} tintColor={tintColor} style={style} /> : null;
  }

  renderTitle(style: StyleProp<TextStyle>) {
    const { title, tintColor } = this.props;
    if (!title) return null;
    return (
      <QZText numberOfLines={1} style={[styles.title, tintColor ? { color: tintColor } : null, style]}>
        {title}
      </QZText>
    );
  }

  override render() {
    const { view, image, style, accessibilityLabel } = this.props;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={8}
        onPress={this.onPress}
      >
        <View style={[styles.item, style?.item]}>
          {view ?? (image ? this.renderImage(style?.image) : this.renderTitle(style?.title))}
        </View>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', minWidth: 30, maxWidth: 60, marginStart: 5 },
  title: { ...Font.font1, color: Color.color1, textAlign: 'center' },
});
