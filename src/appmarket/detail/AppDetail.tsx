import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Dispatch } from 'redux';
import { download as install, open } from '#/common/utils/appInstall';
import { decodeText } from '#/common/utils/decode';
import { encodeText } from '#/common/utils/encode';
import { PerUser } from '#/common/utils/PerUser';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { PageState } from '#/common/views/widget/state/PageState';
import { listen } from '#/host/eventCenter';
import { goPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import type { ScreenProps } from '#/navigator/types';
import { getAppDetailNotifyToServer, getDefaultMarketId, platformCode } from '../api';
import { EVENT_COMMENT_ADD } from '../events';
import {
  downlaod,
  getAppDetail,
  getComments,
  type CommentState,
  type DetailState,
  type DownloadState,
} from '../store/slices';
import { useInstalled } from '../useInstalled';
import { StarScore } from '../views/StarScore';
import { AppInfo } from './AppInfo';
import { AppPage } from './AppPage';
import { CommentSummary } from './CommentSummary';
import { FavouriteButton } from './FavouriteButton';
import { InstallButton } from './InstallButton';
import { ShareButton } from './ShareButton';
import { useDownloadCount } from './useDownloadCount';

/** What the store holds of one app. */
interface Held {
  detail: DetailState;
  download: DownloadState;
  comment: CommentState;
}

export interface AppDetailProps extends ScreenProps, Held {
  /** Escaped, as page addresses have it. */
  id?: string;
  _init: { bizId?: string };
  /** The app that the store is about: at first it may be the one of the screen before. */
  appId: string;
  dispatch: Dispatch;
}

const NOTHING: Held = { detail: {}, download: {}, comment: {} };

/** An app of the market: what it is, what others think of it, and the buttons that install, keep and share it. */
export function AppDetail({
  navigation,
  id: escapedId = '',
  _init: { bizId },
  appId,
  dispatch,
  ...held
}: AppDetailProps) {
  const id = decodeText(escapedId);
  const { detail, download, comment } = appId === id ? held : NOTHING;
  const { loadState, resource, counts = {}, pkgName } = detail;
  const app = resource ?? {};
  const { appraise_score = 0, appraise_count = 0 } = counts;
  const isInstalled = useInstalled(pkgName);
  const { count, countDownload } = useDownloadCount(id, resource && (counts.download_count ?? 0));

  const askComment = useCallback(() => void dispatch(getComments(bizId, id, 1, 1)), [dispatch, bizId, id]);
  const load = useCallback(() => {
    const marketId = getDefaultMarketId();
    dispatch(getAppDetail(id, marketId));
    dispatch(downlaod(id, marketId));
    askComment();
    // A visit that cannot be counted is nothing to the user.
    marketId.then((market) => getAppDetailNotifyToServer(id, market)).catch(() => undefined);
  }, [dispatch, id, askComment]);
  useEffect(load, [load]);
  useEffect(() => listen(EVENT_COMMENT_ADD, askComment), [askComment]);

  const press = async () => {
    const downloadUrl = download.download_url;
    if (isInstalled && !isIOS()) await open({ packageName: pkgName });
    else if (!downloadUrl) dispatch(downlaod(id));
    else if (await install({ downloadUrl })) countDownload();
  };

  const isForPhone = !detail.resource_type || app.extend?.platform_code === platformCode();
  return (
    <AppPage
      navigation={navigation}
      state={PageState.fromLoadState(loadState, resource)}
      onRetry={load}
      icon={detail.icon}
      title={app.title}
      screenshots={detail.screenshots}
      description={app.description}
      score={
        <View style={styles.score}>
          <StarScore value={appraise_score} />
          <QZText style={styles.comments}>{`(${appraise_count})`}</QZText>
        </View>
      }
      actions={
        <>
          <PerUser>
            <FavouriteButton appId={id} app={app} />
          </PerUser>
          {isForPhone ? (
            <InstallButton isInstalled={isInstalled} onPress={() => void press()} />
          ) : (
            <View style={styles.gap} />
          )}
          <ShareButton app={app} link={download.download_url} />
        </>
      }
    >
      <CommentSummary
        scoreData={{ comment_num: appraise_count, score: appraise_score }}
        items={comment.items}
        onMore={() => goPage(appraisePage(bizId, id, app.title))}
      />
      <AppInfo app={app} downloads={count} />
    </AppPage>
  );
}

/** All comments on an app, and a way to write one. */
const appraisePage = (bizId = '', id: string, title = '') =>
  `cmp://com.qz.tov.component.elearning-appraise-pro/others?biz_id=${encodeText(bizId)}` +
  `&object_id=${encodeText(id)}&show_appraise_entrance=true&object_name=${encodeText(title)}`;

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  comments: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER8 },
  gap: { flex: 1 },
});
