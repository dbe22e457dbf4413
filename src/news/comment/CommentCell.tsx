import { memo } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Avatar } from '#/common/views/widget/image/Avatar';
import * as FontSize from '#/skin/FontSize';
import { texts } from '../texts';
import type { CommentInfo } from './CommentInfo';

type Tap = (comment: CommentInfo) => void;

export interface CommentCellProps {
  commentInfo: CommentInfo;
  /** The user has written it, and can delete it. */
  isOwn: boolean;
  /** Replies to it, where that is possible. */
  onSelect?: Tap;
  onDelete: Tap;
  onReport: Tap;
}

/** A comment in the list of all. */
export const CommentCell = memo(function CommentCell({
  commentInfo,
  isOwn,
  onSelect,
  onDelete,
  onReport,
}: CommentCellProps) {
  const { uid, content, displayOpTime } = commentInfo;
  const { name, icon } = useUser(uid);
  const button = (title: string, accessibilityLabel: string, onPress: Tap) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={6}
      style={styles.button}
      onPress={() => onPress(commentInfo)}
    >
      <QZText style={styles.action}>{title}</QZText>
    </TouchableOpacity>
  );
  const { commentDelItem, commentReportItem, commentReply } = texts.accessible;
  return (
    <Pressable accessible={false} style={styles.cell} onPress={() => onSelect?.(commentInfo)}>
      <Avatar type="default" size={40} source={{ uri: icon }} />
      <View style={styles.column}>
        <View style={styles.head}>
          <QZText numberOfLines={1} style={styles.name}>
            {name}
          </QZText>
          <QZText numberOfLines={1} style={styles.time}>
            {displayOpTime}
          </QZText>
        </View>
        <QZText accessibilityHint={onSelect && commentReply} style={styles.content}>
          {content}
        </QZText>
        <View style={styles.actions}>
          {isOwn ? button(texts.comment.delete, commentDelItem, onDelete) : null}
          {button(texts.comment.report, commentReportItem, onReport)}
        </View>
        <View style={styles.line}>
          <View style={styles.dashes} />
        </View>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', paddingTop: 15, paddingStart: 10 },
  column: { flex: 1, marginStart: 10 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10, paddingEnd: 10 },
  name: { flexShrink: 1, color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  // The time stands at the end also before the name has come.
  time: { marginStart: 'auto', color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  content: { marginTop: 6, paddingEnd: 10, fontSize: FontSize.CHARACTER13, lineHeight: 23 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: { paddingVertical: 8, paddingHorizontal: 10 },
  action: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  // Phones dash all sides of a view or none.
  line: { height: 1, overflow: 'hidden' },
  dashes: { height: 10, borderWidth: 1, borderStyle: 'dashed', borderColor: '#d5d5d5' },
});
