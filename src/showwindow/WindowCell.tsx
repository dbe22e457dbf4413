import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { CoverBadge } from '#/learningcard/CoverBadge';
import { DetailRow } from '#/learningcard/DetailRow';
import { TagPill } from '#/learningcard/new/TagPill';
import type { ResourceItem } from '#/learningcard/records';
import { ResourceType } from '#/learningcard/resourceTypes';
import { Count } from './Count';
import { ItemFrame } from './ItemFrame';
import { defaultCover, LECTURER_NEW, previewTexts, type DefaultCovers, type ItemProps } from './items';
import { DISPLAY_TYPE_MULTI, DISPLAY_TYPE_SINGLE, type Measures } from './measure';
import { Price } from './Price';
import { LangComponent } from './texts';

const TAGS: Readonly<Record<string, string | undefined>> = {
  [ResourceType.OPEN_COURSE]: LangComponent.openCourse,
  [ResourceType.OPEN_COURSE2]: LangComponent.openCourse,
  [ResourceType.TEACHING_COURSE]: LangComponent.teachingCourse,
  [LECTURER_NEW]: LangComponent.lecturer,
  [ResourceType.ONLINE_EXAM]: LangComponent.onlineExam,
};

interface WindowCellProps extends ItemProps {
  measures: Measures;
  covers: DefaultCovers;
  /** Says when the item begins and who teaches it. */
  isPreview?: boolean;
  onPress: () => void;
}

/** One resource of a show window. */
export function WindowCell({ measures, covers, isPreview, onPress, ...props }: WindowCellProps) {
  const { item, look } = props;
  const isSingle = measures.displayType === DISPLAY_TYPE_SINGLE;
  const isMulti = measures.displayType === DISPLAY_TYPE_MULTI;
  const isLecturer = item.resource_type === LECTURER_NEW;
  const introduction = isLecturer ? (
    <Introduction {...props} lines={isSingle ? 1 : isMulti ? look.gridLines : 2} />
  ) : null;
  const details = isPreview ? (
    <Preview item={item} isSingle={isSingle} />
  ) : isLecturer ? null : (
    <DetailRow style={isSingle ? styles.beside : styles.below}>
      <Count {...props} />
      <View style={styles.atEnd}>
        <Price {...props} />
      </View>
    </DetailRow>
  );
  return (
    <ItemFrame
      item={item}
      look={look}
      measures={measures}
      defaultCover={defaultCover(item.type, covers)}
      onCover={<CoverMarks {...props} corner={measures.corner} />}
      foot={isSingle ? introduction : null}
      onPress={onPress}
    >
      {details ?? (isSingle ? null : introduction)}
    </ItemFrame>
  );
}

interface CoverMarksProps extends ItemProps {
  corner: number;
}

function CoverMarks({ item: { resource_type = '', commodity }, look, tabColor, corner }: CoverMarksProps) {
  const color =
    resource_type === LECTURER_NEW
      ? tabColor?.resourceTagColor2 || 'rgba(247,178,49,0.7)'
      : tabColor?.resourceTagColor;
  return (
    <>
      {look.hasBadge && Number(commodity?.is_vip) === 1 ? (
        <CoverBadge text={LangComponent.vipDiscount} style={{ borderTopEndRadius: corner }} />
      ) : null}
      {look.tag ? (
        <TagPill
          text={TAGS[resource_type]}
          color={color}
          large={look.tag === 'large'}
          style={[styles.tag, look.tag === 'small' && styles.smallTag]}
        />
      ) : null}
    </>
  );
}

function Introduction({ item, look, tabColor, lines }: ItemProps & { lines: number }) {
  return (
    <QZText
      style={[look.detail, { color: tabColor?.desMainColor || look.detail.color }]}
      numberOfLines={lines}
    >
      {item.description || LangComponent.noHasDes}
    </QZText>
  );
}

function Preview({ item, isSingle }: { item: ResourceItem; isSingle: boolean }) {
  const { time, teacher } = previewTexts(item);
  if (isSingle) {
    return (
      <QZText style={[styles.detail, styles.joined]} numberOfLines={1}>
        {[time, teacher].filter(Boolean).join('/')}
      </QZText>
    );
  }
  return (
    <DetailRow style={styles.below}>
      <QZText style={styles.detail}>{time}</QZText>
      <QZText style={[styles.detail, styles.atEnd]} numberOfLines={1}>
        {teacher}
      </QZText>
    </DetailRow>
  );
}

const styles = StyleSheet.create({
  tag: { bottom: 5, maxWidth: '75%' },
  smallTag: { minWidth: 55 },
  below: { marginTop: 0, paddingEnd: 5 },
  beside: { flexShrink: 1, justifyContent: 'flex-end', marginTop: 0, columnGap: 8 },
  atEnd: { marginStart: 'auto' },
  joined: { flexShrink: 1 },
  detail: { fontSize: 12, color: StaticColor.COLOR4 },
});
