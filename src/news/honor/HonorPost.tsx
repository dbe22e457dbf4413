import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { noteChange } from '#/common/utils/secondTap';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { StatisticalInputBox } from '#/common/views/widget/inputbox/StatisticalInputBox';
import { Toast } from '#/common/views/widget/Toast';
import { choosePhotos } from '#/host/files';
import * as FontSize from '#/skin/FontSize';
import { ActionTypes } from '../constants/ActionTypes';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
import type { NewsNavigator, PassProps, ScreenProps } from '../navigator';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { postHonor, removeImage, uploadImages } from '../store/honorPostActions';
import { texts } from '../texts';
import { HeaderButton } from '../views/HeaderButton';
import { checkData, MAX_DESCRIPTION, MAX_TITLE } from './checkData';
import { editorFilter } from './editorFilter';
import { AddTile, PhotoTile } from './PhotoTile';

const MOST_PHOTOS = 9;

/** Writes an honour of a class. */
export function HonorPost({ navigator }: ScreenProps<'HonorPost'>) {
  const dispatch = useNewsDispatch();
  const { isRequesting, photos } = useNewsSelector(({ honorPost }) => honorPost);
  useEffect(() => {
    dispatch({ type: ActionTypes.HONOR_MOUNT_ACTION });
    return () => void dispatch({ type: ActionTypes.HONOR_UNMOUNT_ACTION });
  }, [dispatch]);
  // The next photo moves to where one was taken out.
  useLayoutEffect(noteChange, [photos]);
  const [title, setTitle] = useState('');
  const [description, setDescription] = useState('');

  const doPost = async (honorScopeID: string, bizContextId?: string) => {
    if (isRequesting) return Toast.show(texts.honorPost.posting);
    const [name, text] = [title.trim(), description.trim()];
    const fault = checkData(name, text, photos);
    if (fault) return Toast.show(fault);
    const isPosted = await dispatch(postHonor(honorScopeID, name, editorFilter(text), photos, bizContextId));
    Toast.show(isPosted ? texts.honorPost.postSucceed : texts.honorPost.postFail);
    if (isPosted) navigator.pop();
  };
  useEvent('HONOR_POST', (...honor) => void doPost(...honor));

  const addPhotos = async () => {
    try {
      const chosen = await choosePhotos(MOST_PHOTOS - photos.length);
      if (chosen) dispatch(uploadImages(chosen));
      else Toast.show(texts.common.requestFail);
    } catch (error) {
      DebugLog.log('choosePhotos error %o', error);
    }
  };

  const { titleLabel, descLabel, infoLabel } = texts.honorPost;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets style={styles.page}>
      <QZText style={styles.label}>{titleLabel}</QZText>
      <StatisticalInputBox
        accessibilityLabel={titleLabel}
        isTrimmed
        maxLength={MAX_TITLE}
        style={styles.title}
        onChangeText={setTitle}
      />
      <QZText style={styles.label}>{descLabel}</QZText>
      <StatisticalInputBox
        accessibilityLabel={descLabel}
        isTrimmed
        maxLength={MAX_DESCRIPTION}
        style={styles.description}
        onChangeText={setDescription}
      />
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.photos}
      >
        {photos.map((photo) => (
          <PhotoTile key={photo.uuid} photo={photo} onRemove={() => dispatch(removeImage(photo))} />
        ))}
        {photos.length < MOST_PHOTOS ? <AddTile onPress={addPhotos} /> : null}
        <View style={styles.end} />
      </ScrollView>
      <QZText style={styles.info}>{infoLabel}</QZText>
    </ScrollView>
  );
}

HonorPost.renderHeaderRight = (
  { honorScopeID }: PassProps['HonorPost'],
  _navigator: NewsNavigator,
  bizContextId?: string,
) => (
  <HeaderButton
    picture="general_top_icon_confirm_normal.png"
    accessibilityLabel={texts.accessible.postHonor}
    onPress={() => emit(EventType.HONOR_POST, honorScopeID, bizContextId)}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  label: { marginTop: 10, marginHorizontal: 10, color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  title: { minHeight: 75 },
  description: { minHeight: 110 },
  // A short row begins where the page does.
  photos: { flexGrow: 1, paddingVertical: 15 },
  end: { width: 15 },
  info: { marginHorizontal: 15, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
