import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { noteChange } from '#/common/utils/secondTap';
import { useAnswer } from '#/common/utils/useAnswer';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { Toast } from '#/common/views/widget/Toast';
import { openFile } from '#/host/viewers';
import { downloadFile, downloadStatus, hasCopy, stopDownload, useDownloadStatus } from '../downloads';
import { texts } from '../texts';
import type { BodyProps } from './BodyProps';
import { getNormalFileTypeIconNameForExt } from './fileIcon';
import { OutlineButton } from './OutlineButton';
import { readFile } from './readFile';
import { sizeString } from './sizeString';

/** What a press does, as far as this page has had to do with the file. */
const TITLES = {
  running: texts.util.cancel,
  failed: texts.message.redownload,
  paused: texts.message.continueDownload,
  complete: texts.message.open,
  replaced: texts.message.download,
};

/** A file, with what can be done about its copy on the phone. */
export function IMGSFileMessageCell({ message }: BodyProps) {
  const file = readFile(message);
  return (
    <View style={styles.body}>
      <View style={styles.row}>
        <Image source={getNormalFileTypeIconNameForExt(file?.fileExt)} style={styles.icon} />
        <View style={styles.texts}>
          <QZText numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
            {file?.fileName}
          </QZText>
          <QZText numberOfLines={1} style={styles.size}>
            {sizeString(file?.fileSize)}
          </QZText>
        </View>
      </View>
      {file ? <FileButton file={file} /> : null}
    </View>
  );
}

type StoredFile = NonNullable<ReturnType<typeof readFile>>;

function FileButton({ file }: { file: StoredFile }) {
  const status = useDownloadStatus(file);
  const look = useCallback(() => hasCopy(file), [file]);
  const isThere = useAnswer(status ? undefined : look);

  // How things stand may have changed since the button was drawn.
  const press = async () => {
    noteChange();
    if (downloadStatus(file) === 'running') stopDownload(file);
    else if (!(await hasCopy(file))) await downloadFile(file);
    else await openFile(file.filePath, file.fileExt).catch(() => Toast.show(texts.message.openFileFailed));
  };
  const title = status ? TITLES[status] : isThere ? texts.message.open : texts.message.download;
  return (
    // It has its room before the host has said whether the file is there.
    <View style={status || isThere !== undefined ? null : styles.unknown}>
      <OutlineButton text={title} onPress={() => void press()} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { margin: 10 },
  row: { flexDirection: 'row' },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, alignItems: 'flex-start', rowGap: 5, marginStart: 10 },
  name: { fontSize: FontSize.CHARACTER5 },
  size: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  unknown: { opacity: 0 },
});
