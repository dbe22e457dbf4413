import { StyleSheet, TouchableOpacity } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Grid } from '#/common/views/widget/Grid';
import { Image } from '#/common/views/widget/image/Image';
import type { ResourceMallType } from '../records';
import { LangComponent } from '../texts';
import courseware from './res/ic_resmall_courseware.png';
import audio from './res/ic_resmall_icon_audio.png';
import more from './res/ic_resmall_icon_more.png';
import picture from './res/ic_resmall_icon_picture.png';
import video from './res/ic_resmall_icon_video.png';

/** The pictures of the types that have a button, in its order. */
const ICONS = [courseware, picture, audio, video];

export interface TypeButton {
  /** The type's code, or "more". */
  id: Id;
  name?: string;
  resType?: string;
  icon?: number;
}

interface ResClassfyViewProps {
  resTyps: readonly ResourceMallType[];
  resTypeOnClick?: (button: TypeButton) => void;
}

/** Types of resources, and a button for those that have none of their own. */
export function ResClassfyView({ resTyps, resTypeOnClick }: ResClassfyViewProps) {
  const buttons: TypeButton[] = resTyps
    .slice(0, ICONS.length)
    .map(({ code, name, res_type }, slot) => ({ id: code, name, resType: res_type, icon: ICONS[slot] }));
  if (buttons.length === ICONS.length) {
    buttons.push({ id: 'more', name: LangComponent.res_mall_more, icon: more });
  }
  return (
    <Grid
      data={buttons}
      itemsPerRow={5}
      style={styles.buttons}
      renderItem={(button) => (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => resTypeOnClick?.(button)}
        >
          <Image source={button.icon} style={styles.icon} />
          <QZText numberOfLines={2} style={styles.name}>
            {button.name}
          </QZText>
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  buttons: {
    paddingHorizontal: 5,
    borderTopWidth: 10,
    borderBottomWidth: 10,
    borderColor: StaticColor.COLOR10,
  },
  button: { alignItems: 'center', minHeight: 94, paddingVertical: 10 },
  icon: { width: 50, height: 50 },
  name: { marginTop: 6, paddingHorizontal: 2, fontSize: FontSize.CHARACTER6, textAlign: 'center' },
});
