import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import { Toast } from '#/common/views/widget/Toast';
import { playVideo } from '#/host/viewers';
import { findAddress, keptAddress } from '../addresses';
import type { IMGSMessage } from '../records';
import { oncePer } from '../oncePer';
import { childOf, readBody } from '../readBody';
import { texts } from '../texts';
import type { BodyProps } from './BodyProps';
import { displaySize } from './displaySize';
import { IMGSImageView } from './IMGSImageView';
import playBadge from './res/chat_dialog_video_button_other_play.png';

const readVideo = oncePer(({ content }: IMGSMessage) => {
  const body = readBody(content, 'div');
  return { still: childOf(body, 'img')?.attributes, video: childOf(body, 'video')?.attributes };
});

/** A still of a video, which the host plays after a tap. */
export function IMGSVideoMessageCell({ message, whileBusy }: BodyProps) {
  const window = useWindowDimensions();
  const { still, video = {} } = readVideo(message);
  if (!still) return <View style={styles.video} />;

  const openVideo = async () => {
    const videoURL = keptAddress(video, 'origin') || (await whileBusy(findAddress(video, 'origin')));
    if (!videoURL) throw new Error('The video has no address');
    await playVideo({ videoURL, thumbnailURL: keptAddress(still, 'thumbnail') });
  };
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={texts.message.open}
      style={styles.video}
      onPress={() => void openVideo().catch(() => Toast.show(texts.message.openVideoFailed))}
    >
      <IMGSImageView picture={still} imageSize={240} style={displaySize(still, window.width)} />
      <View style={styles.cover}>
        <Image source={playBadge} style={styles.badge} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  video: { alignSelf: 'flex-start', margin: 10 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: { width: 66, height: 66 },
});
