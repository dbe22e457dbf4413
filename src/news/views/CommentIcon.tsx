import { Image, StyleSheet, View } from 'react-native';
import { format } from '#/common/utils/textTable';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import closed from '../res/reply_forbid_dissable.png';
import open from '../res/reply.png';
import { useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';

export interface CommentIconProps {
  newsId: string;
  isCommentSwitch?: boolean;
}

/** How often a news was commented, and whether it still can be. */
export function CommentIcon({ newsId, isCommentSwitch }: CommentIconProps) {
  const count = useNewsSelector((state) => state.count[newsId]?.data?.comment ?? 0);
  return (
    <View accessibilityLabel={`,${format(texts.accessible.commentNum, count)},`} style={styles.icon}>
      <Image source={isCommentSwitch ? open : closed} resizeMode="contain" style={styles.picture} />
      <QZText style={styles.count}>{count}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { flexDirection: 'row', alignItems: 'center', marginStart: 10 },
  picture: { width: 18, height: 15 },
  count: { marginStart: 4, color: StaticColor.COLOR4, fontSize: 11 },
});
