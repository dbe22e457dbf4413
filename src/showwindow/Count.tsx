import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { getReadableFileSizeString } from '#/common/utils/fileSize';
import { Counter } from '#/learningcard/Counter';
import res from '#/learningcard/res/res.png';
import user from '#/learningcard/res/user.png';
import xuser from '#/learningcard/res/xuser.png';
import { ResourceType } from '#/learningcard/resourceTypes';
import { isLecturer, type ItemProps } from './items';
import { LangComponent } from './texts';

/** How many take part, or how long it takes; for a lecturer the courses given, for an app its size. */
export function Count({ item: { type, user_count, extra }, look, tabColor }: ItemProps) {
  if (type === ResourceType.APPLICATION) {
    return <QZText style={styles.text}>{getReadableFileSizeString(extra?.size)}</QZText>;
  }
  const count = isLecturer(type) ? extra?.unit_count : user_count;
  const people = `${count ?? 0}${LangComponent.human}`;

  if (look.count !== 'words') {
    const isX = look.count === 'iconAndWords';
    return (
      <Counter
        text={isX ? people : String(count ?? look.noCount)}
        accessibilityLabel={people}
        icon={isLecturer(type) ? res : isX ? xuser : user}
        style={{ columnGap: look.countGap }}
        textStyle={[styles.text, { fontSize: look.detail.fontSize }]}
      />
    );
  }
  const hours = Number(extra?.period) ? extra?.period : undefined;
  const number = hours ?? count;
  if (number === undefined) return null;
  return (
    <View style={[styles.words, { columnGap: look.countGap }]}>
      <QZText style={[styles.text, { color: tabColor?.timeMainColor || '#3478f6' }]}>{number}</QZText>
      <QZText style={[styles.text, { color: tabColor?.unitMainColor || look.detail.color }]}>
        {hours ? LangComponent.hour : LangComponent.human}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: StaticColor.COLOR4, fontSize: 12 },
  words: { flexDirection: 'row', alignItems: 'baseline' },
});
