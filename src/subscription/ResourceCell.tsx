import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Counter } from '#/learningcard/Counter';
import res from '#/learningcard/res/res.png';
import user from '#/learningcard/res/user.png';
import { ResourceType } from '#/learningcard/resourceTypes';
import { ItemFrame } from '#/showwindow/ItemFrame';
import { defaultCover } from '#/showwindow/items';
import type { Look } from '#/showwindow/looks';
import { DISPLAY_TYPE_ROW, DISPLAY_TYPE_SINGLE, type Measures } from '#/showwindow/measure';
import type { SubscribedResource } from './api';
import { convertToDeltaTimeString } from './times';

interface ResourceCellProps {
  item: SubscribedResource;
  look: Look;
  measures: Measures;
  deltaTimeStamp: number;
  onPress: () => void;
}

/** A resource under subscribed tags: when it last changed, and how many take part or, of a lecturer, are taught. */
export function ResourceCell({ item, look, measures, deltaTimeStamp, onPress }: ResourceCellProps) {
  const { type, user_count, extra, channel_update_time, create_time } = item;
  const isLecturer = type === ResourceType.LECTURER;
  const count = isLecturer ? extra?.unit_count : user_count;
  const age = convertToDeltaTimeString(channel_update_time || create_time, deltaTimeStamp);
  return (
    <ItemFrame
      item={item}
      look={look}
      measures={measures}
      defaultCover={defaultCover(type)}
      onCover={
        age ? (
          <View style={[styles.age, { borderBottomStartRadius: look.corner }]}>
            <QZText style={styles.ageText} numberOfLines={1}>
              {age}
            </QZText>
          </View>
        ) : null
      }
      titleLines={measures.displayType === DISPLAY_TYPE_ROW ? 2 : 1}
      onPress={onPress}
    >
      <Counter
        // A blank keeps the height of the line.
        text={String(count ?? ' ')}
        icon={isLecturer ? res : count === undefined ? undefined : user}
        iconSize={14}
        style={measures.displayType === DISPLAY_TYPE_SINGLE ? null : styles.foot}
        textStyle={styles.count}
      />
    </ItemFrame>
  );
}

const styles = StyleSheet.create({
  age: {
    position: 'absolute',
    start: 0,
    bottom: 0,
    justifyContent: 'center',
    minWidth: 50,
    maxWidth: '100%',
    minHeight: 15,
    paddingHorizontal: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  ageText: { color: StaticColor.COLOR7, fontSize: 10, textAlign: 'center' },
  // On one line across a strip, however long the titles are.
  foot: { marginTop: 'auto' },
  count: { color: StaticColor.COLOR4, fontSize: 12 },
});
