import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { noteChange } from '#/common/utils/secondTap';
import { format } from '#/common/utils/textTable';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { ProgressBar } from '#/common/views/widget/progressbar/ProgressBar';
import { Toast } from '#/common/views/widget/Toast';
import type { DownloadReport } from '#/host/contract';
import { listenToDownloads, pauseDownload, startDownload, wholePathOf } from '#/host/downloads';
import { trigger } from '#/host/eventCenter';
import { getUrlForDentryId } from '#/host/files';
import { isOnline } from '#/host/network';
import { isIOS } from '#/host/platform';
import type { ScreenProps } from '../navigator';
import continuePicture from '../res/new_bottom_icon_continue_normal.png';
import pausePicture from '../res/new_bottom_icon_suspend_normal.png';
import { texts } from '../texts';

/** In ms. */
const CLOSING_TIME = 100;

const megabytes = (bytes: number) => `${(bytes / 1_000_000).toFixed(2)}M`;

/** Loads a file that goes with a news, and then has the host open it in the place of this page. */
export function NewsDetailFileDownloadView({ dentryId, name, navigator }: ScreenProps<'NewsDetailFile'>) {
  const [isDownloading, setDownloading] = useState(false);
  useLayoutEffect(noteChange, [isDownloading]);
  const [loaded, setLoaded] = useState({ progress: 0, sizeText: '' });
  // Each question may give another address for the same file.
  const started = useRef(new Set<string>());

  const start = async () => {
    const url = await getUrlForDentryId(dentryId);
    started.current.add(url);
    if (!url || !startDownload(url, name)) return Toast.show(texts.common.requestFail);
    if (!isIOS() && !(await isOnline())) Toast.show(texts.common.connectError);
  };

  const pause = async () => {
    const url = await getUrlForDentryId(dentryId);
    if (!url) return Toast.show(texts.common.requestFail);
    pauseDownload(url);
    setDownloading(false);
  };

  const hear = useEffectEvent((report: DownloadReport) => {
    if (report.eventType === 'register' || (report.url && !started.current.has(report.url))) return;
    if (report.eventType === 'complete') {
      setLoaded({ ...loaded, progress: 1 });
      return void openFile(report, navigator.pop).catch(() => Toast.show(texts.common.requestFail));
    }
    if (report.eventType === 'fail') {
      setDownloading(false);
      return void isOnline().then((online) =>
        Toast.show(online ? texts.common.requestFail : texts.common.connectError),
      );
    }
    const { current, total } = report;
    setDownloading(true);
    setLoaded(
      current && total
        ? { progress: current / total, sizeText: `${megabytes(current)}/${megabytes(total)}` }
        : { progress: 0, sizeText: '' },
    );
  });
  const begin = useEffectEvent(start);
  useEffect(() => {
    const end = listenToDownloads((report) => hear(report));
    void begin();
    return end;
  }, []);

  const { width } = useWindowDimensions();
  const { progress, sizeText } = loaded;
  const { fileDownloadPause, fileDownloadStart, fileDownloadProgress } = texts.accessible;
  return (
    <View style={styles.page}>
      <QZText style={styles.name}>{name}</QZText>
      <View style={styles.row}>
        <ProgressBar
          progress={progress}
          width={width * 0.7}
          accessible
          accessibilityLabel={format(fileDownloadProgress, Math.round(progress * 1000) / 10)}
        />
        {progress < 1 ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={isDownloading ? fileDownloadPause : fileDownloadStart}
            hitSlop={12}
            onPress={() => void (isDownloading ? pause() : start())}
          >
            <Image source={isDownloading ? pausePicture : continuePicture} style={styles.icon} />
          </TouchableOpacity>
        ) : null}
      </View>
      <QZText style={styles.size}>{sizeText}</QZText>
    </View>
  );
}

async function openFile(report: DownloadReport & { path: string }, close: () => void) {
  const path = await wholePathOf(report.path);
  const open = () => trigger('rnnews_open_file', JSON.stringify({ ...report, path }));
  // Android opens nothing over a page that is just closing.
  if (isIOS()) open();
  else setTimeout(open, CLOSING_TIME);
  close();
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: StaticColor.COLOR7 },
  name: { marginHorizontal: 10, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20, marginTop: 15 },
  icon: { width: 20, height: 20 },
  size: { marginTop: 10, color: StaticColor.COLOR4 },
});
