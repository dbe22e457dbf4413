import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Dispatch } from 'redux';
import { download } from '#/common/utils/appInstall';
import { DebugLog } from '#/common/utils/DebugLog';
import { encodeText } from '#/common/utils/encode';
import * as StaticColor from '#/common/views/base/StaticColor';
import { backPicture } from '#/common/views/widget/backPicture';
import { SegmentedControl } from '#/common/views/widget/SegmentedControl';
import { PageState } from '#/common/views/widget/state/PageState';
import { Toolbar } from '#/common/views/widget/Toolbar';
import { goPage } from '#/host/kitestack';
import type { ScreenProps } from '#/navigator/types';
import { fetchDownloadInfo, type RankType } from '../api';
import { listenToDownloadCounts } from '../events';
import searchIcon from '../res/search.png';
import { ScreenName } from '../ScreenName';
import { getRank, type RankState } from '../store/rank';
import { LangComponent } from '../texts';
import { ListFooterView } from '../views/ListFooterView';
import { PageContent } from '../views/PageContent';
import { RankRow } from './RankRow';

const SEARCH = 'cmp://com.qz.tov.component.elsearch.ele-search/el_search?searchType=app_new';

const RANK_TYPES = ['appraise_score', 'views', 'news'] as const;
const labels = () => [
  LangComponent.rank_tab_score,
  LangComponent.rank_tab_download_count,
  LangComponent.rank_tab_read_count,
];

export interface RankProps extends ScreenProps, Readonly<Record<RankType, RankState>> {
  /** The ranking that shows first. */
  showIndex?: string | number;
  dispatch: Dispatch;
}

/** The leading apps for this phone: the best ones, the most downloaded ones, and the most read about. */
export function Rank({ navigation, showIndex, dispatch, ...ranks }: RankProps) {
  const [rankType, setRankType] = useState(() => RANK_TYPES[Math.trunc(Number(showIndex))] ?? RANK_TYPES[0]);
  /** The downloads of apps, with those from this phone that the service has not counted yet. */
  const [localCounts, setLocalCounts] = useState<Readonly<Record<string, number>>>({});
  const { items, loadState } = ranks[rankType];

  const load = useCallback(() => void dispatch(getRank(rankType)), [dispatch, rankType]);
  const isThere = items !== undefined;
  useEffect(() => {
    if (!isThere) load();
  }, [isThere, load]);
  useEffect(
    () => listenToDownloadCounts((id, count) => setLocalCounts((counts) => ({ ...counts, [id]: count }))),
    [],
  );

  /** Apps whose download address is on its way: a second tap on one begins no second download. */
  const asked = useRef(new Set<string>());
  const install = async (id: string, count: number) => {
    if (!id || asked.current.has(id)) return;
    asked.current.add(id);
    try {
      const { download_url: downloadUrl } = await fetchDownloadInfo(id);
      if (downloadUrl && (await download({ downloadUrl }))) {
        setLocalCounts((counts) => ({ ...counts, [id]: (counts[id] || count) + 1 }));
      }
    } catch (error) {
      DebugLog.log('Nobody knows where the app is', error);
    } finally {
      asked.current.delete(id);
    }
  };

  return (
    <View style={styles.page}>
      <Head navigation={navigation} rankType={rankType} onChoose={setRankType} />
      <PageContent
        state={isThere ? PageState.CONTENT : PageState.fromLoadState(loadState, items)}
        onRetry={load}
        content={
          <ScrollView key={rankType}>
            {items?.map((app, index) => {
              const { identifier: id = '' } = app.resource ?? {};
              const count = localCounts[id] || (app.counts?.download_count ?? 0);
              return (
                <RankRow
                  key={index}
                  app={app}
                  place={index}
                  rankType={rankType}
                  downloads={count}
                  onPress={() => navigation.push(ScreenName.APP_DETAIL, { id: encodeText(id) })}
                  onInstall={() => void install(id, count)}
                />
              );
            })}
            <ListFooterView loadState={ListFooterView.STATE_NO_MORE_DATE} />
          </ScrollView>
        }
      />
    </View>
  );
}

interface HeadProps extends Pick<ScreenProps, 'navigation'> {
  rankType: RankType;
  onChoose: (rankType: RankType) => void;
}

/** The bar, and the choice of a ranking. How that one loads does not draw them again. */
const Head = memo(function Head({ navigation, rankType, onChoose }: HeadProps) {
  return (
    <>
      <Toolbar
        navigation={navigation}
        title={LangComponent.rank_title}
        navIcon={backPicture()}
        style={styles.toolbar}
        actions={[{ title: LangComponent.search, icon: searchIcon, show: 'always' }]}
        onActionSelected={() => goPage(SEARCH)}
      />
      <View style={styles.tabs}>
        <SegmentedControl
          values={labels()}
          selectedIndex={RANK_TYPES.indexOf(rankType)}
          onValueChange={(index) => onChoose(RANK_TYPES[index] ?? rankType)}
          segmentedControlStyle={{ unselectSegmentColor: StaticColor.COLOR10 }}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  toolbar: { borderBottomWidth: 0 },
  tabs: {
    justifyContent: 'center',
    minHeight: 45,
    backgroundColor: StaticColor.COLOR10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: StaticColor.COLOR5,
  },
});
