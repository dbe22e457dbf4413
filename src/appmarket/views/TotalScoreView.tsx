import { StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { LangComponent } from '../texts';
import { StarScore } from './StarScore';

export interface TotalScoreViewProps {
  scoreData?: { comment_num?: number; score?: number };
}

/** What all who have rated an app think of it. */
export function TotalScoreView({ scoreData: { comment_num = 0, score = 0 } = {} }: TotalScoreViewProps) {
  return (
    <View style={styles.box}>
      <QZText style={styles.people}>{`${comment_num}${LangComponent.ern_am_comment_people}`}</QZText>
      <StarScore size="middle" value={score} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', rowGap: 10, paddingVertical: 10 },
  people: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
