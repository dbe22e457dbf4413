import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ContentImage } from '#/common/views/widget/image/ContentImage';
import { Image } from '#/common/views/widget/image/Image';
import * as FontSize from '#/skin/FontSize';
import type { NewsCategory } from '../records';
import noCover from '../res/category_subscription_placeholder.png';
import allNews from '../res/news_subscription_all_section.png';
import plus from '../res/general_stepper_icon_plus_normal.png';

/** The room that a card takes below the ones above it. */
export const ROW_HEIGHT = { text: 60, cover: 118 };

export interface SectionCardProps {
  section: NewsCategory;
  /** By its name alone, or with its cover. */
  form: 'text' | 'cover';
  /** One that the user has chosen, in place or in hand, or one to add. */
  look: 'chosen' | 'lifted' | 'candidate' | 'pressed';
}

/** A section in the editor. */
export function SectionCard({ section, form, look }: SectionCardProps) {
  const { id, name = '', cover_img } = section;
  const isAll = id === '0';
  const isCandidate = look === 'candidate' || look === 'pressed';
  const card = [styles.card, styles[form], isCandidate && styles.candidate, styles[look]];
  if (form === 'text') {
    return (
      <View style={[card, !isCandidate && styles.clearOfBadge, isAll && styles.allText]}>
        <QZText numberOfLines={2} style={[styles.textName, isAll && styles.allTextName]}>
          {isCandidate ? `+  ${name}` : name}
        </QZText>
      </View>
    );
  }
  return (
    <View style={[card, isAll && styles.allCover]}>
      {isAll ? (
        <Image source={allNews} style={styles.picture} />
      ) : (
        <ContentImage dentryId={cover_img} defaultSource={noCover} style={styles.picture} />
      )}
      <View style={styles.nameBox}>
        <QZText numberOfLines={1} style={[styles.coverName, isAll && styles.allCoverName]}>
          {name}
        </QZText>
      </View>
      {isCandidate ? <Image source={plus} style={styles.plus} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20 / 3, borderRadius: 4, backgroundColor: StaticColor.COLOR7 },
  text: { alignItems: 'center', justifyContent: 'center', height: 50, marginTop: 10, paddingHorizontal: 2 },
  // Else the badge that removes a section covers the end of its name.
  clearOfBadge: { paddingHorizontal: 14 },
  cover: { height: 103, marginTop: 13 },
  chosen: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)' },
  lifted: { boxShadow: '0 4px 10px rgba(0, 0, 0, 0.4)' },
  candidate: { borderWidth: 1, borderColor: StaticColor.COLOR8 },
  pressed: { backgroundColor: StaticColor.COLOR9 },
  allText: { borderWidth: 0.5, borderColor: StaticColor.COLOR5 },
  allCover: { backgroundColor: 'rgba(221, 221, 221, 0.6)' },
  textName: { fontSize: FontSize.CHARACTER5, lineHeight: 18, textAlign: 'center' },
  allTextName: { fontSize: FontSize.CHARACTER13 },
  picture: { width: '100%', height: 62, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  nameBox: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 5 },
  coverName: { fontSize: FontSize.CHARACTER14, fontWeight: 'bold' },
  allCoverName: { fontSize: FontSize.CHARACTER2 },
  plus: { position: 'absolute', top: -1, end: -3, width: 25, height: 25 },
});
