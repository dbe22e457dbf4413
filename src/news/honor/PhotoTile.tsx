import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ContentImage } from '#/common/views/widget/image/ContentImage';
import { Image } from '#/common/views/widget/image/Image';
import addPicture from '../res/album_modify_button_add.png';
import loadingPicture from '../res/general_loding_picture.gif';
import removePicture from '../res/general_search_icon_eliminate_normal.png';
import { WINDOW } from '../sizes';
import type { HonorPhoto } from '../store/honorPost';
import { texts } from '../texts';

/** Three and a half stand side by side, so that a longer row shows that it goes on. */
const side = (WINDOW.width - 45) / 3.5;

/** A photo for an honour. What the content service has not stored yet does not show. */
export function PhotoTile({ photo, onRemove }: { photo: HonorPhoto; onRemove: () => void }) {
  return (
    <View style={styles.tile}>
      {photo.dentryId ? (
        <ContentImage dentryId={photo.dentryId} style={styles.photo} />
      ) : (
        <Image source={loadingPicture} style={styles.loading} />
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={texts.accessible.removePhoto}
        hitSlop={8}
        style={styles.remove}
        onPress={onRemove}
      >
        <Image source={removePicture} style={styles.cross} />
      </TouchableOpacity>
    </View>
  );
}

/** Chooses more photos. */
export function AddTile({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={texts.accessible.addPhoto}
      style={styles.tile}
      onPress={onPress}
    >
      <Image source={addPicture} style={styles.photo} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: side,
    height: side,
    marginStart: 15,
    backgroundColor: StaticColor.COLOR10,
  },
  photo: { width: side, height: side },
  loading: { width: 30, height: 30 },
  remove: {
    position: 'absolute',
    top: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
  },
  cross: { width: 18, height: 18 },
});
