import { StyleSheet, View } from 'react-native';
import { format } from '#/common/utils/textTable';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Button } from '#/common/views/widget/button/Button';
import { Toast } from '#/common/views/widget/Toast';
import type { NewsCategory, NewsItem } from '../records';
import { texts } from '../texts';
import { sendNewsUsage } from './sendNewsUsage';

export interface ChangePageButtonBarProps {
  newsId: string;
  /** The list that the news was opened from. */
  allNews: readonly NewsItem[];
  sectionList: readonly NewsCategory[];
  fontSizeSetting: number;
  /** Shows another news in the place of this one. */
  changeNews: (newsId: string) => void;
}

/** Leads to the news before and after this one in its list. */
export function ChangePageButtonBar({
  newsId,
  allNews,
  sectionList,
  fontSizeSetting,
  changeNews,
}: ChangePageButtonBarProps) {
  const position = allNews.findIndex(({ id }) => id === newsId);
  const buttonTo = (step: -1 | 1, text: string, event: string) => (
    <Button
      text={text}
      accessibilityLabel={format(texts.accessible.changePage, text)}
      style={styles.button}
      textStyle={[styles.text, { fontSize: 13 + fontSizeSetting }]}
      onPress={() => {
        const news = allNews[position];
        if (news) sendNewsUsage(event, news, sectionList);
        const other = news && allNews[position + step];
        if (other) changeNews(other.id);
        else Toast.show(texts.newsList.noMoreNews);
      }}
    />
  );
  return (
    <View style={styles.bar}>
      {/* The host's figures know the event by this name. */}
      {buttonTo(-1, texts.newsList.goPrevPage, 'socail_news_detailspage_front_click')}
      {buttonTo(1, texts.newsList.goNextPage, 'social_news_detailspage_next_click')}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 7,
    paddingHorizontal: 10,
    backgroundColor: StaticColor.COLOR7,
  },
  button: { borderWidth: StyleSheet.hairlineWidth, borderColor: StaticColor.COLOR4 },
  text: { color: StaticColor.COLOR1 },
});
