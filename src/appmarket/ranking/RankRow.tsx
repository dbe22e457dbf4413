import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { open } from '#/common/utils/appInstall';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Button } from '#/common/views/widget/button/Button';
import { Image } from '#/common/views/widget/image/Image';
import { isIOS } from '#/host/platform';
import type { RankedApp, RankType } from '../api';
import appIcon from '../res/icon_normal.png';
import { LangComponent } from '../texts';
import { useInstalled } from '../useInstalled';
import { StarScore } from '../views/StarScore';

/** So many places have their number highlighted. */
const LEADERS = 3;

interface Figures {
  app: RankedApp;
  /** From 0. */
  place: number;
  rankType: RankType;
  downloads: number;
}

export interface RankRowProps extends Figures {
  onPress: () => void;
  onInstall: () => void;
}

/** A place in a ranking: the app, what it is ranked by, and the button that opens it or has it installed. */
export function RankRow({ onPress, onInstall, ...figures }: RankRowProps) {
  const { app, place } = figures;
  const isInstalled = useInstalled(app.pkgName);
  const openApp = () => void open({ packageName: app.pkgName });
  return (
    <View style={styles.row}>
      <View style={styles.rule} />
      <TouchableOpacity accessibilityRole="button" style={styles.app} onPress={onPress}>
        <QZText style={styles.place}>{place + 1}</QZText>
        <Image source={{ uri: app.icon }} defaultSource={appIcon} style={styles.icon} />
        <View style={styles.texts}>
          <QZText style={styles.title} numberOfLines={1}>
            {app.resource?.title}
          </QZText>
          <RankedBy {...figures} />
        </View>
      </TouchableOpacity>
      <Button
        text={isInstalled ? LangComponent.button_open : LangComponent.button_download}
        style={styles.button}
        onPress={isInstalled && !isIOS() ? openApp : onInstall}
      />
    </View>
  );
}

function RankedBy({ app: { counts = {} }, place, rankType, downloads }: Figures) {
  const { appraise_score: score = 0, view_count: views = 0 } = counts;
  if (rankType === 'appraise_score') return <StarScore showValue={false} value={score.toFixed(1)} />;
  const isDownloads = rankType === 'views';
  return (
    <QZText style={styles.detail} numberOfLines={1}>
      {isDownloads ? LangComponent.rank_tab_sec_title_download : ''}
      <QZText style={place < LEADERS ? styles.leader : null}>{isDownloads ? downloads : views}</QZText>
      {isDownloads
        ? LangComponent.rank_tab_sec_title_download_count
        : LangComponent.rank_tab_sec_title_read_uprise}
    </QZText>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: 10 },
  rule: {
    position: 'absolute',
    start: 40,
    end: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: StaticColor.COLOR8,
  },
  app: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 80 },
  place: { width: 40, fontSize: FontSize.CHARACTER5, fontWeight: 'bold', textAlign: 'center' },
  icon: { width: 60, height: 60, borderRadius: 16 },
  texts: { flex: 1, rowGap: 6, marginHorizontal: 10 },
  title: { fontSize: FontSize.CHARACTER5 },
  detail: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER8 },
  leader: { color: StaticColor.COLOR19 },
  button: {
    minWidth: 58,
    paddingHorizontal: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
  },
});
