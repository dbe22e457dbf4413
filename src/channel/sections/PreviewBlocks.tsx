import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { addQueryParams } from '#/common/utils/requestPath';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { SectionTitle } from '#/common/views/widget/SectionTitle';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { openPage } from '../openPage';
import type { BlockProps } from '../pages/Page';
import { previewItemOnclick } from '../previewItemOnclick';
import type { Section } from '../records';
import { activeRule } from '../store/sectionRule';
import { LangComponent } from '../texts';
import { PreviewItemView } from '../views/PreviewItemView';
import { WindowFrame } from './WindowFrame';
import { windowLayout } from './windowLayout';

/* What is coming, as cards or day by day, and the way to all of it. */

export function PreviewCardsBlock({ page, section }: BlockProps) {
  const { previewData, setting: { data, display } = {} } = section;
  const { Gallery } = page.variant;
  return (
    <WindowFrame page={page}>
      <Gallery
        {...windowLayout(page, display)}
        title={display?.is_title_show === false ? '' : (data?.title ?? '')}
        items={previewData?.items}
        isPreview
        itemClick={previewItemOnclick}
        showMore
        moreClick={() => previewMoreClick(section)}
      />
    </WindowFrame>
  );
}

export function PreviewDaysBlock({ page, section }: BlockProps) {
  const { previewData, setting: { data, display } = {} } = section;
  const { previewMore, pressButton } = LangComponent;
  return (
    <View style={styles.block}>
      {display?.is_title_show ? <SectionTitle title={data?.title ?? ''} /> : null}
      {previewData?.items.map((item, index) => (
        <PreviewItemView key={index} previewData={item} onPress={previewItemOnclick} />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${previewMore}${pressButton}`}
        style={styles.more}
        onPress={() => previewMoreClick(section)}
      >
        <QZText style={styles.moreText}>{previewMore}</QZText>
      </TouchableOpacity>
      <View style={page.variant.band} />
    </View>
  );
}

function previewMoreClick(section: Section): void {
  openPage(addQueryParams(`react://${COMPONENT_ID}/preview`, 'ruleId', activeRule(section) ?? -1));
}

const styles = StyleSheet.create({
  block: { backgroundColor: StaticColor.COLOR7 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 35,
    marginTop: 6,
    borderTopWidth: 0.5,
    borderTopColor: StaticColor.COLOR9,
  },
  moreText: { color: StaticColor.COLOR2, fontSize: 10 },
});
