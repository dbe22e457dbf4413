import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { AppraiseContent } from '../records';
import { LangComponent } from '../texts';
import { CommentItemView } from '../views/CommentItemView';
import { TotalScoreView, type TotalScoreViewProps } from '../views/TotalScoreView';

export interface CommentSummaryProps extends TotalScoreViewProps {
  /** The newest comments. */
  items?: readonly AppraiseContent[];
  /** Opens all comments, and the way to write one. */
  onMore: () => void;
}

/** What others think of an app, in short. */
export function CommentSummary({ scoreData, items = [], onMore }: CommentSummaryProps) {
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <QZText accessibilityRole="header" style={styles.title}>
          {LangComponent.app_detail_comments}
        </QZText>
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onMore}>
          <QZText style={styles.more}>
            {items.length > 0 ? LangComponent.app_detail_view_more : LangComponent.app_detail_go_comment}
          </QZText>
        </TouchableOpacity>
      </View>
      <TotalScoreView scoreData={scoreData} />
      {items.map((item, index) => (
        <View key={index} style={styles.comment}>
          <CommentItemView commentData={item} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: StaticColor.COLOR8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    paddingTop: 15,
  },
  title: { fontSize: FontSize.CHARACTER13 },
  more: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  comment: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: StaticColor.COLOR8 },
});
