import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { dateString } from '../dateString';
import { PartKind, type AppraiseContent } from '../records';
import { LangComponent } from '../texts';
import { StarScore } from './StarScore';

/** One comment on an app. */
export const CommentItemView = memo(function CommentItemView({
  commentData,
}: {
  commentData: AppraiseContent;
}) {
  const { data = [] } = commentData;
  // A comment without text and score shows no author and no time either.
  const { user_name = '', update_time }: AppraiseContent = data.length > 0 ? commentData : {};
  const partOf = (kind: number) => data.findLast(({ biz_mode_kind }) => biz_mode_kind === kind);
  return (
    <View style={styles.row}>
      <QZText style={styles.content}>{partOf(PartKind.TEXT)?.content}</QZText>
      <View style={styles.foot}>
        <StarScore value={partOf(PartKind.SCORE)?.val ?? 0} />
        <QZText style={[styles.detail, styles.user]} numberOfLines={1}>
          {`${LangComponent.ern_am_comment_user}${user_name}`}
        </QZText>
        <QZText style={styles.detail}>{dateString(update_time)}</QZText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { rowGap: 10, padding: 10, backgroundColor: StaticColor.COLOR7 },
  content: { fontSize: FontSize.CHARACTER5 },
  foot: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  detail: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  user: { flex: 1 },
});
