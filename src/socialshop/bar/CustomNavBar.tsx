import { StyleSheet, View } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import { isIOS, isRTL } from '#/host/platform';
import { CustomNavBar as SkinNavBar, type CustomNavBarProps as SkinNavBarProps } from '#/skin/CustomNavBar';
import backWhite from '../res/general_top_icon_back_white_normal.png';
import mask from '../res/social_mall_top_banner_mask.png';
import { FadingIcon } from './FadingIcon';

export interface CustomNavBarProps extends Omit<SkinNavBarProps, 'segmented'> {
  /** How much of the bar is there: nothing at 0, when white icons stand over the page, and all of it from 1 on. */
  backgroundAlpha: number;
}

/** The skin's bar, which comes as the page scrolls under it. */
export class CustomNavBar extends SkinNavBar<CustomNavBarProps> {
  protected override readonly capInsets = { top: 31, left: 186, bottom: 31, right: 186 };

  override renderBackImg() {
    const { backgroundAlpha } = this.props;
    return (
      <View style={[StyleSheet.absoluteFill, backgroundAlpha < 1 ? styles.open : null]}>
        <Image source={mask} resizeMode="stretch" style={[styles.mask, { opacity: 1 - backgroundAlpha }]} />
        <View style={[StyleSheet.absoluteFill, { opacity: backgroundAlpha }]}>{super.renderBackImg()}</View>
      </View>
    );
  }

  protected override renderBackIcon() {
    return (
      <FadingIcon
        white={backWhite}
        skin={`general_top_icon_back_normal_${isIOS() ? 'ios' : 'android'}.png`}
        backgroundAlpha={this.props.backgroundAlpha}
        style={isRTL() ? styles.mirrored : null}
      />
    );
  }

  override renderTitle() {
    return this.props.backgroundAlpha < 1 ? null : super.renderTitle();
  }
}

const styles = StyleSheet.create({
  // What shows through the bar takes taps and drags there, too.
  open: { pointerEvents: 'none' },
  mask: { position: 'absolute', width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
