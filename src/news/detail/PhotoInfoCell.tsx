import { memo, useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { format } from '#/common/utils/textTable';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ActionSheet } from '#/common/views/widget/dialog/ActionSheet';
import { Dialog, type DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { Image } from '#/common/views/widget/image/Image';
import { Toast } from '#/common/views/widget/Toast';
import * as FontSize from '#/common/views/base/FontSize';
import type { NewsNavigator } from '../navigator';
import filePicture from '../res/new_bottom_icon_accessories_normal.png';
import { texts } from '../texts';
import type { Attachment, PhotoInfo } from './newsDetailData';
import { openAttachment } from './openAttachment';
import { savePhoto } from './savePhoto';
import { ZoomImageView } from './ZoomImageView';

export interface PhotoInfoCellProps {
  photoInfo: PhotoInfo;
  /** Its picture is only there while that may be seen. */
  isInReach: boolean;
  onTap?: () => void;
  onZoom: (isZoomed: boolean) => void;
  navigator: NewsNavigator;
  bizContextId: string | undefined;
}

/** A photo with what is said about it. A long press saves it. */
export const PhotoInfoCell = memo(function PhotoInfoCell(props: PhotoInfoCellProps) {
  const { photoInfo, isInReach, onTap, onZoom, navigator, bizContextId } = props;
  const { url, desc, index, totalCount, publishInfo, files = [] } = photoInfo;
  const sheet = useRef<DialogHandle>(null);
  const { savePhoto: saveText, saveSucceed, saveFailed } = texts.photosNewsDetail;

  const handleSavePhoto = () =>
    savePhoto(url).then(
      () => Toast.show(saveSucceed),
      () => Toast.show(saveFailed),
    );

  return (
    <View style={styles.page}>
      <ZoomImageView
        uri={isInReach ? url : null}
        accessibilityLabel={desc || `${index}/${totalCount}`}
        onTap={onTap}
        onLongPress={() => sheet.current?.show()}
        onZoom={onZoom}
      />
      <View pointerEvents="box-none" style={styles.strip}>
        <QZText style={[styles.text, styles.counter]}>
          {index}
          <QZText style={styles.total}>{`/${totalCount}`}</QZText>
        </QZText>
        <View pointerEvents="box-none" style={styles.captions}>
          <QZText numberOfLines={1} style={styles.text}>
            {desc}
          </QZText>
          <View pointerEvents="box-none" style={styles.line}>
            <QZText numberOfLines={1} style={[styles.text, styles.info]}>
              {publishInfo}
            </QZText>
            {files.length > 0 ? (
              <Files files={files} open={(file) => openAttachment(navigator, file, bizContextId)} />
            ) : null}
          </View>
        </View>
      </View>
      <ActionSheet
        ref={sheet}
        options={[saveText]}
        onSelect={() => void handleSavePhoto()}
        buttonNegative={texts.common.cancel}
      />
    </View>
  );
});

interface FilesProps {
  files: readonly Attachment[];
  open: (file: Attachment) => void;
}

/** Opens the one file that goes with the photos, or a panel with all of them. */
function Files({ files, open }: FilesProps) {
  const panel = useRef<DialogHandle>(null);
  const { newsFile, moreFile } = texts.photosNewsDetail;
  const { articleOneFile, articleFiles, fileModalClose } = texts.accessible;
  const [file, ...others] = files;
  const isOnly = others.length === 0;
  return (
    <View style={[styles.files, isOnly && styles.named]}>
      <QZText style={[styles.text, styles.label]}>{newsFile}</QZText>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isOnly ? format(articleOneFile, file?.name) : articleFiles}
        hitSlop={10}
        style={styles.link}
        onPress={() => (file && isOnly ? open(file) : panel.current?.show())}
      >
        <Image source={filePicture} style={styles.icon} />
        <QZText numberOfLines={1} style={[styles.text, styles.info, styles.linkText]}>
          {isOnly ? file?.name : moreFile}
        </QZText>
      </TouchableOpacity>
      <Dialog ref={panel} title={moreFile} closeLabel={fileModalClose}>
        {(dismiss) => (
          <ScrollView>
            {files.map((entry, position) => (
              <TouchableOpacity
                key={position}
                accessibilityRole="button"
                style={styles.row}
                onPress={() => dismiss(() => open(entry))}
              >
                <View style={styles.dot} />
                <Image source={filePicture} style={styles.icon} />
                <QZText numberOfLines={1} style={styles.name}>
                  {entry.name}
                </QZText>
              </TouchableOpacity>
            ))}
          </ScrollView>
        )}
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  strip: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  text: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER5 },
  counter: { minWidth: 70, fontSize: FontSize.CHARACTER9, fontWeight: 'bold' },
  total: { fontSize: FontSize.CHARACTER5, fontWeight: 'normal' },
  captions: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  info: { flexShrink: 1, fontSize: FontSize.CHARACTER6 },
  files: { flexDirection: 'row', alignItems: 'center', marginStart: 10 },
  // The name of a file may be of any length.
  named: { flexShrink: 4, minWidth: FontSize.enlarged(95) },
  link: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', marginStart: 4 },
  icon: { width: 16, height: 16 },
  label: { fontSize: FontSize.CHARACTER6 },
  linkText: { flexShrink: 1, textDecorationLine: 'underline' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: StaticColor.COLOR8,
  },
  dot: { width: 5, height: 5, marginEnd: 6, borderRadius: 2.5, backgroundColor: StaticColor.COLOR4 },
  name: { flex: 1, marginStart: 4 },
});
