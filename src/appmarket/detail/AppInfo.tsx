import { StyleSheet, View } from 'react-native';
import { getReadableFileSizeString } from '#/common/utils/fileSize';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { dateString } from '../dateString';
import type { AppDescription } from '../records';
import { LangComponent } from '../texts';

export interface AppInfoProps {
  app: AppDescription;
  downloads: number;
}

/** The plain facts about an app. */
export function AppInfo({ app: { size, life_cycle = {} }, downloads }: AppInfoProps) {
  const lines = [
    LangComponent.app_detail_size + getReadableFileSizeString(size),
    LangComponent.app_detail_version + (life_cycle.version ?? 0),
    LangComponent.app_detail_update_date + dateString(life_cycle.last_update),
    LangComponent.app_detail_download_count + downloads,
  ];
  return (
    <View style={styles.block}>
      <QZText accessibilityRole="header" style={styles.title}>
        {LangComponent.app_detail_info}
      </QZText>
      {lines.map((line) => (
        <QZText key={line} style={styles.line}>
          {line}
        </QZText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    rowGap: 10,
    padding: 10,
    paddingTop: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: StaticColor.COLOR8,
  },
  title: { fontSize: FontSize.CHARACTER13 },
  line: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
});
