import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ContentImage } from '#/common/views/widget/image/ContentImage';
import { Image } from '#/common/views/widget/image/Image';
import addPicture from '../res/album_modify_button_add.png';
import loadingPicture from '../res/general_loding_picture.gif';
import removePicture from '../res/general_search_icon_eliminate_normal.png';
import type { HonorPhoto } from '../store/honorPost';
import { texts } from '../texts';

/** Three and a half stand side by side, so that a longer row shows that it goes on. */
function useTileSize() {
  const side = (useWindowDimensions().width - 45) / 3.5;
  return { width: side, height: side };
}

/** A photo for an honour. What the content service has not stored yet does not show. */
export function PhotoTile({ photo, onRemove }: { photo: HonorPhoto; onRemove: () => void }) {
  const size = useTileSize();
  return (
    <View style={[styles.tile, size]}>
      {photo.dentryId ? (
        <ContentImage dentryId={photo.dentryId} style={size} />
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
  const size = useTileSize();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={texts.accessible.addPhoto}
      style={[styles.tile, size]}
      onPress={onPress}
    >
      <Image source={addPicture} style={size} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    marginStart: 15,
    backgroundColor: StaticColor.COLOR10,
  },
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
