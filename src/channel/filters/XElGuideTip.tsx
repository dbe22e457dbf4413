import { useImperativeHandle, useState, type Ref } from 'react';
import { Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import { keep } from '#/common/utils/storage';
import { useTimers } from '#/common/utils/useTimers';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { DropDown } from '#/common/views/widget/DropDown';
import { isRTL } from '#/host/platform';
import { CacheTag, getCache } from '../store/cache';
import { LangComponent } from '../texts';
import arrow from './res/elearning_xarrow_down.png';
import bubble from './res/xfilter_top_new.png';
import { useDropDown, type Anchor, type DropDownOptions } from './useDropDown';

const SHOWN_FOR = 4500;

export interface GuideTipHandle {
  /** Points at the button of the second tag level, if no tip has ever done so on this phone. */
  _showAndSetDistance: (anchor: Anchor | null, _offset: number, _width: number, secondTitle: string) => void;
  _hideMode: () => void;
}

export interface XElGuideTipProps extends Omit<DropDownOptions, 'onModalWillHide'> {
  ref?: Ref<GuideTipHandle>;
}

/** Says once where an X page's tags are changed: a bubble below the button, which stands out from the dimmed page. */
export function XElGuideTip({ ref, ...options }: XElGuideTipProps) {
  const tip = useDropDown(options);
  const later = useTimers();
  const [button, setButton] = useState({ title: '', width: 0 });

  const point = (anchor: Anchor | null, title: string) =>
    tip.measure(anchor, ({ top, width }) => {
      setButton({ title, width });
      tip.showAt(top + 5);
      later(tip.hide, SHOWN_FOR);
    });
  useImperativeHandle(ref, () => ({
    _showAndSetDistance(anchor, _offset, _width, title) {
      void isFirstTip().then((isFirst) => isFirst && point(anchor, title));
    },
    _hideMode: tip.hide,
  }));

  const { title, width } = button;
  return (
    <DropDown {...tip.place} dimsAll>
      <Pressable accessible={false} tabIndex={-1} style={styles.band}>
        <View accessible style={[styles.button, { width: width + 14 }]}>
          <QZText numberOfLines={2} style={styles.title}>
            {title}
          </QZText>
          <Image source={arrow} style={styles.arrow} />
        </View>
        <ImageBackground
          source={bubble}
          resizeMode="stretch"
          style={[styles.bubble, { marginEnd: width ? width / 2 - 17 : 35 }]}
          imageStyle={[styles.picture, isRTL() ? styles.mirrored : null]}
        >
          <QZText style={styles.text}>{LangComponent.tag_select_grade_tip}</QZText>
        </ImageBackground>
      </Pressable>
    </DropDown>
  );
}

/** Says so once on a phone. What cannot be read counts as shown: a tip too few is better than one at each visit. */
async function isFirstTip(): Promise<boolean> {
  const key = CacheTag.CHANNEL_TAG_FILTER_SHOW_FIRSRT;
  const isShown = await getCache(key).catch(() => true);
  if (!isShown) void keep(key, { ids: true });
  return !isShown;
}

const styles = StyleSheet.create({
  band: { alignItems: 'flex-end' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 30,
    marginEnd: 10,
    paddingHorizontal: 7,
    borderRadius: 15,
    backgroundColor: StaticColor.COLOR7,
  },
  title: { flexShrink: 1, fontSize: 14 },
  arrow: { width: 10, height: 10, marginStart: 8 },
  bubble: { justifyContent: 'center', width: 205, minHeight: 75, padding: 14, paddingTop: 22 },
  // Stretched between the edges: shares of the bubble would leave out its padding, and a packaged picture has a size.
  picture: { width: 'auto', height: 'auto' },
  // If it were clipped as well, a browser would dim the page below it twice.
  mirrored: { overflow: 'visible', transform: [{ scaleX: -1 }] },
  text: { color: StaticColor.COLOR7, fontSize: 13, lineHeight: 19 },
});
