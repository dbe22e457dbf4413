import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Avatar } from '#/common/views/widget/image/Avatar';
import { Figures } from './Figures';
import type { MallCardItem } from './MallCardItem';
import { MallCover } from './MallCover';
import { RankBadge } from './RankBadge';
import { ResMallLabelView } from './ResMallLabelView';
import { ResTypeView } from './ResTypeView';

export interface MallCardProps {
  item: MallCardItem;
  /** The item's name as people read it. */
  name: string;
  isRank?: boolean;
  /** The card has its row for itself. */
  isWide: boolean;
  isLast: boolean;
  onPress: () => void;
}

/** A resource below its cover. */
export function ResourceCard({ item, name, isRank, isWide, isLast, onPress }: MallCardProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <View>
        <MallCover item={item} style={styles.cover} />
        <ResMallLabelView labelCode={item.labelCode} style={styles.label} />
      </View>
      <ResTypeView type={item.resource_type} />
      <View style={isWide ? [styles.line, isLast ? null : styles.ruled] : styles.lines}>
        <QZText numberOfLines={1} style={[styles.name, isWide ? styles.besideFigures : null]}>
          {name}
        </QZText>
        <Figures item={item} />
      </View>
      {isRank ? <RankBadge position={item.position} /> : null}
    </TouchableOpacity>
  );
}

/** An app beside its cover. */
export function StarAppCard({ item, name, onPress }: MallCardProps) {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.app} onPress={onPress}>
      <MallCover item={item} style={styles.appCover} />
      <View style={[styles.besideCover, styles.ruled]}>
        <QZText style={styles.name}>{name}</QZText>
        <Figures item={item} />
      </View>
    </TouchableOpacity>
  );
}

/** A person in a box. */
export function UserCard({ item: { avatar, count, position }, name, isRank }: MallCardProps) {
  return (
    <View style={styles.user}>
      <Avatar type={Avatar.DEFAULT} size={60} source={{ uri: avatar }} />
      <QZText numberOfLines={1} ellipsizeMode="middle" style={[styles.name, styles.userName]}>
        {name}
      </QZText>
      <QZText numberOfLines={1} ellipsizeMode="middle" style={styles.count}>
        {count}
      </QZText>
      {isRank ? <RankBadge position={position} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // A packaged picture would bring a height of its own.
  cover: { width: '100%', height: 'auto', aspectRatio: 1.5 },
  label: { position: 'absolute', end: 0, bottom: 0 },
  lines: { rowGap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10, minHeight: 34 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: StaticColor.COLOR8 },
  name: { fontSize: FontSize.CHARACTER5 },
  besideFigures: { flex: 1 },

  app: { flexDirection: 'row', columnGap: 10 },
  appCover: { width: '40%', height: 'auto', aspectRatio: 1.5, marginBottom: 10, borderRadius: 4 },
  besideCover: { flex: 1, justifyContent: 'space-between', paddingBottom: 5 },

  user: {
    alignItems: 'center',
    padding: 10,
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR8,
  },
  userName: { marginTop: 8 },
  count: { marginTop: 4, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
