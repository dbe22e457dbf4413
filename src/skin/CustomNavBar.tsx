import { PureComponent, type ReactNode } from 'react';
import {
  Dimensions,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageProps,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isIOS, isRTL } from '#/host/platform';
import { RNSkinImage } from './RNSkinImage';
import { UIConfig } from './UIConfig';

const BACK_WIDTH = 46;
const MOST_OF_SIDE = 0.35 * Dimensions.get('window').width;

export interface CustomNavBarProps {
  visible?: boolean;
  /** The first screen of its stack has no back button; read only when the bar is created. */
  isStackTop?: boolean;
  title?: ReactNode;
  /** Always centred, whatever the platform does with a title. */
  segmented?: ReactNode;
  right?: ReactNode;
  onTapLeft?: () => void;
  backButtonAccessibility?: string;
  style?: StyleProp<ViewStyle>;
}

interface State {
  isShowLeft: boolean;
  leftWidth: number;
  rightWidth: number;
}

interface Insets {
  start: number;
  end: number;
}

/**
 * A bar that a screen draws itself, in the host's skin. It measures what stands on its right and keeps its
 * middle clear of it. Bars of another look extend it and replace its layers.
 */
export class CustomNavBar<Props extends CustomNavBarProps = CustomNavBarProps> extends PureComponent<
  Props,
  State
> {
  override state = this.computeInitState(this.props);

  /** What the bar keeps free above its content: on iOS it also lies behind the status bar. */
  protected readonly top: number = isIOS() ? UIConfig.STATUSBAR_HEIGHT : 0;

  /** The edges of the background that are not stretched. */
  protected readonly capInsets: ImageProps['capInsets'] = { top: 63, left: 186, bottom: 0, right: 186 };

  computeInitState({ isStackTop }: Props): State {
    return { isShowLeft: !isStackTop, leftWidth: isStackTop ? 0 : BACK_WIDTH, rightWidth: 0 };
  }

  onRightLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this.setState({ rightWidth: nativeEvent.layout.width });
  };

  /** As far from both edges as the wider side needs, up to a limit. */
  protected evenInsets(): Insets {
    const { leftWidth, rightWidth } = this.state;
    const side = Math.min(Math.max(leftWidth, rightWidth), MOST_OF_SIDE);
    return { start: side, end: side };
  }

  protected titleInsets(): Insets {
    const { leftWidth, rightWidth } = this.state;
    return isIOS() ? this.evenInsets() : { start: leftWidth, end: Math.min(rightWidth, MOST_OF_SIDE) };
  }

  renderBackImg(): ReactNode {
    return (
      <RNSkinImage
        skinInfo={{
          imageName: 'general_navigation_title_bg.png',
          fallbackColorKey: 'navigation_title_bg_color',
        }}
        resizeMode="stretch"
        capInsets={this.capInsets}
        style={styles.background}
      />
    );
  }

  protected renderBackIcon(): ReactNode {
    const imageName = `general_top_icon_back_normal_${isIOS() ? 'ios' : 'android'}.png`;
    return <RNSkinImage skinInfo={{ imageName }} style={[styles.icon, isRTL() ? styles.mirrored : null]} />;
  }

  renderLeft(): ReactNode {
    if (!this.state.isShowLeft) return null;
    const { onTapLeft, backButtonAccessibility } = this.props;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={backButtonAccessibility || undefined}
        style={[styles.layer, styles.left, { top: this.top }]}
        onPress={onTapLeft}
      >
        {this.renderBackIcon()}
      </TouchableOpacity>
    );
  }

  renderTitle(): ReactNode {
    const { title } = this.props;
    if (!title) return null;
    const place = [styles.layer, styles.middle, isIOS() ? styles.centred : null, { top: this.top }];
    return <View style={[place, this.titleInsets()]}>{title}</View>;
  }

  renderSegmented(): ReactNode {
    const { segmented } = this.props;
    if (!segmented) return null;
    const place = [styles.layer, styles.middle, styles.centred, { top: this.top }];
    return <View style={[place, this.evenInsets()]}>{segmented}</View>;
  }

  renderRight(): ReactNode {
    const { right } = this.props;
    if (!right) return null;
    return (
      <View style={[styles.layer, styles.right, { top: this.top }]} onLayout={this.onRightLayout}>
        {right}
      </View>
    );
  }

  override render() {
    const { visible = true, style } = this.props;
    if (!visible) return null;
    return (
      <View style={[{ height: UIConfig.APPBAR_HEIGHT + this.top }, style]}>
        {this.renderBackImg()}
        {this.renderLeft()}
        {this.renderTitle()}
        {this.renderSegmented()}
        {this.renderRight()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  layer: { position: 'absolute', bottom: 0, flexDirection: 'row', alignItems: 'center' },
  left: { start: 0, paddingStart: 16 },
  icon: { width: 30, height: 30 },
  mirrored: { transform: [{ scaleX: -1 }] },
  middle: { paddingHorizontal: 16 },
  centred: { justifyContent: 'center' },
  right: { end: 0, justifyContent: 'flex-end' },
});
