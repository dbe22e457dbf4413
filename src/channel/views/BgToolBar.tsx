import { useRef, useState } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { backPicture } from '#/common/views/widget/backPicture';
import { Toolbar, type ToolbarAction, type ToolbarProps } from '#/common/views/widget/Toolbar';
import { sendAnalytics } from '#/host/analytics';
import { tabColorStyle } from '../constants/tabColorStyle';
import background from '../res/toolbar_bg.png';

export interface BgToolBarProps<Action extends ToolbarAction> extends ToolbarProps<Action> {
  title?: string;
  /** The V look: over a picture, with a bold title in the middle. */
  isNewUi?: boolean;
  /** The page was opened by itself, so leaving it tells how long the user stayed. */
  singlePage?: boolean;
}

/** The bar at the top of the channel and of its pages. */
export function BgToolBar<Action extends ToolbarAction>({
  isNewUi,
  singlePage,
  ...props
}: BgToolBarProps<Action>) {
  const bar = useRef<Toolbar<Action>>(null);
  const [enterTime] = useState(Date.now);

  const leave = () => {
    if (singlePage) {
      const now = Date.now();
      sendAnalytics('CHANNEL_TOC_MOBILE_SPECIALLIST_DURATION', {
        op_time: now,
        staytime: now - enterTime,
        staytimeValue: minutesAndSeconds(now - enterTime),
        channel_title: props.title,
      });
    }
    bar.current?._onBack();
  };

  if (!isNewUi) return <Toolbar {...props} ref={bar} onIconClicked={leave} />;
  return (
    <ImageBackground source={background} resizeMode="stretch" imageStyle={styles.background}>
      <Toolbar
        {...props}
        ref={bar}
        navIcon={props.navIcon ? backPicture(true) : null}
        title={
          <QZText accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {props.title}
          </QZText>
        }
        titleAlign="center"
        style={[props.style, styles.seeThrough]}
        onIconClicked={leave}
      />
    </ImageBackground>
  );
}

/** The seconds are rounded, so the last half second of a minute reads 60. */
function minutesAndSeconds(duration: number): string {
  const minutes = Math.floor(duration / 60_000);
  const seconds = Math.round((duration % 60_000) / 1000);
  return `${minutes}:${String(seconds).padStart(2, '0')}`;
}

const styles = StyleSheet.create({
  // The browser would give the picture its own size.
  background: { width: '100%', height: '100%' },
  title: { color: tabColorStyle.toolbarTitleColor, fontSize: 18, fontWeight: 'bold' },
  seeThrough: { backgroundColor: 'transparent' },
});
