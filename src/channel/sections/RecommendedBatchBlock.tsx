import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { SectionTitle } from '#/common/views/widget/SectionTitle';
import { ElLearningCard } from '#/learningcard/ElLearningCard';
import { fastCick } from '../fastCick';
import type { BlockProps } from '../pages/Page';
import { usePageDispatch } from '../store/configureStore';
import { recommendNewCourses } from '../store/recommendActions';
import { LangComponent } from '../texts';

/** A few recommendations at a time, and the way to the next ones; after the last come the first again. */
export function RecommendedBatchBlock({ page, section }: BlockProps) {
  const { recommendData, setting } = section;
  const { appKey, communityId: bizType, secretKey, variant } = page;
  const dispatch = usePageDispatch();
  if (!recommendData) return null;

  const { items, total = 0, pageNo, pagesize: pageSize, recommendRuleId: ruleId } = recommendData;
  const showOthers = () => {
    if (fastCick()) return;
    const next = pageSize * (pageNo + 1) < total ? pageNo + 1 : 0;
    void dispatch(recommendNewCourses({ appKey, bizType, ruleId, pageNo: next, pageSize }, section));
  };
  return (
    <View style={[styles.block, { paddingTop: variant.windowTop }]}>
      <SectionTitle title={setting?.data?.title ?? ''} />
      {items.map((item, index) => (
        <View key={index} style={styles.card}>
          <ElLearningCard
            {...item}
            type={ElLearningCard.NEW_RECOMMEND}
            secretKey={secretKey}
            communityId={bizType}
          />
        </View>
      ))}
      {total > pageSize ? (
        <TouchableOpacity accessibilityRole="button" style={styles.others} onPress={showOthers}>
          <QZText style={[styles.othersText, { color: variant.accent }]}>{LangComponent.forchange}</QZText>
        </TouchableOpacity>
      ) : null}
      <View style={variant.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: StaticColor.COLOR7 },
  card: { borderBottomWidth: 0.5, borderBottomColor: StaticColor.COLOR9 },
  others: { alignItems: 'center', justifyContent: 'center', minHeight: 35 },
  othersText: { fontSize: 14 },
});
