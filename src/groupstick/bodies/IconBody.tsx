import { StyleSheet } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import audioIcon from './res/audio.png';
import boxIcon from './res/box.png';

/* Messages of which only their kind is told. */

export const IMGSAudioMessageCell = () => <Image source={audioIcon} style={styles.icon} />;
export const IMGSBoxMessageCell = () => <Image source={boxIcon} style={styles.icon} />;

const styles = StyleSheet.create({ icon: { width: 32, height: 32, margin: 10 } });
