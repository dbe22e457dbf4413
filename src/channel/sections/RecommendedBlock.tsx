import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ListFoot } from '#/common/views/widget/ListFoot';
import type { BlockProps } from '../pages/Page';
import { usePageSelector } from '../store/configureStore';
import { elGalleryitemClick } from '../taps/elGalleryitemClick';
import { LangComponent } from '../texts';
import { canReadMoreRecommend, growingRecommendations } from './growingRecommendations';
import { WindowFrame } from './WindowFrame';
import { windowLayout } from './windowLayout';

/** A show window that a rule fills. As the last thing on its page it goes on, and says where that ends. */
export function RecommendedBlock({ page, section }: BlockProps) {
  const { type, recommendData, setting: { data, display, total_display_num } = {} } = section;
  const title = data?.title ?? '';
  const hasEnded = usePageSelector((state) => {
    const growing = growingRecommendations(state);
    return growing !== undefined && growing === recommendData && !canReadMoreRecommend(growing);
  });
  const { Gallery } = page.variant;
  return (
    <WindowFrame page={page}>
      <Gallery
        {...windowLayout(page, display)}
        title={title}
        items={recommendData?.items}
        rowNum={total_display_num}
        displayNum={total_display_num}
        sectionItemType={type}
        itemClick={(item, sectionType) => elGalleryitemClick(page, item, sectionType, title)}
      />
      {hasEnded ? <ListFoot text={LangComponent.recommend_foot_tostudy} style={styles.end} /> : null}
    </WindowFrame>
  );
}

const styles = StyleSheet.create({ end: { backgroundColor: StaticColor.COLOR7 } });
