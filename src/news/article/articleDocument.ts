import { callOf, Markup, markup, scriptOf } from '#/common/utils/markup';
import { isRTL } from '#/host/platform';
import type { NewsTag, PicArticleInfo } from '../detail/newsDetailData';
import type { NewsItem } from '../records';
import { texts } from '../texts';
import { timeFormat } from '../timeTexts';
import articlePage, { type ArticlePageValues } from './articlePage.script';
import { articleStyle } from './articleStyle';
import audioPlayers from './audioPlayers.script';
import { ICONS } from './icons';

/** A news to read after this one. */
export interface Suggestion {
  news: NewsItem;
  /** Left out where nobody is to see how often news are read. */
  counts?: { comments: number; isHot: boolean };
}

export interface ArticleContent {
  article: PicArticleInfo;
  suggestions: readonly Suggestion[];
  /** The font level that the user chose in the host. */
  fontLevel: number;
}

const {
  NETWORK_NO_SOURCE,
  MEDIA_ERR_NETWORK,
  MEDIA_ERR_DECODE,
  MEDIA_ERR_SRC_NOT_SUPPORTED,
  MEDIA_ERR_UNKNOWN,
} = texts;
const AUDIO_TEXTS = {
  NETWORK_NO_SOURCE,
  MEDIA_ERR_NETWORK,
  MEDIA_ERR_DECODE,
  MEDIA_ERR_SRC_NOT_SUPPORTED,
  MEDIA_ERR_UNKNOWN,
};

const MOST_TAGS = 3;

/**
 * The page of an article, which its scripts bring to life. What an editor has written may hold any markup and any script:
 * all that it leaves open ends with the document. So it comes last, and what belongs below it waits in a template, until
 * the page's script puts it there.
 *
 * Its forms send nothing: Android lets them lead the page elsewhere without asking the app.
 */
export function articleDocument(
  { article, suggestions, fontLevel }: ArticleContent,
  ids: Pick<ArticlePageValues, 'newsId' | 'uuid'>,
): string {
  const { title, publishTime, source, content, files, tags } = article;
  const values = {
    ...ids,
    userIcon: ICONS.avatar,
    videoBg: ICONS.video,
    texts: {
      allComments: texts.comment.allcomment,
      report: texts.comment.report,
      moreComments: texts.comment.morecomments,
    },
  };
  const page = markup`<!doctype html>
<html dir="${isRTL() ? 'rtl' : 'ltr'}">
<meta charset="utf-8">
${scriptOf(articlePage, values)}
<meta http-equiv="Content-Security-Policy" content="form-action 'none'">
<meta name="viewport" content="width=device-width, user-scalable=no, initial-scale=1, height=device-height">
<style>${articleStyle(fontLevel)}</style>
<template>
  <div class="extras">
    ${files.length > 0 ? markup`<p class="files">${texts.photosNewsDetail.newsFile}</p>` : undefined}
    ${files.map(fileLink)}
    ${tags.length > 0 ? markup`<div class="tags">${tags.slice(0, MOST_TAGS).map(tagMark)}</div>` : undefined}
  </div>
  ${suggestions.length > 0 ? suggestionBlock(suggestions) : undefined}
  <div id="comments" class="comlayout-commtentlist-wrap"></div>
  ${scriptOf(audioPlayers, AUDIO_TEXTS)}
</template>
<div class="article">
  <h3 dir="auto">${title}</h3>
  <div class="info"><bdi>${publishTime}</bdi>${source ? markup`<span class="source">${source}</span>` : undefined}</div>
  <main class="content" dir="auto">${new Markup(content)}`;
  return page.toString();
}

function fileLink({ dentry_id, name }: PicArticleInfo['files'][number]) {
  return markup`<p><a href="javascript:void(0)" dentryId="${dentry_id}" name="${name}">${name}</a></p>`;
}

function tagMark({ id, name, icon }: NewsTag, position: number) {
  const tap = callOf('tagClick', id, name);
  return icon
    ? markup`<img class="tag" tag="${id}" src="${icon}" alt="${name}" onclick="${tap}">`
    : markup`<div class="tag pill pill${position}" tag="${id}" onclick="${tap}">${name}</div>`;
}

function suggestionBlock(suggestions: readonly Suggestion[]) {
  return markup`<div class="comlayout-newslist-wrap">
  <div class="comlayout-newslist-title">${texts.newsList.newsMore}</div>
  ${suggestions.flatMap((suggestion) => suggestionRow(suggestion) ?? [])}
</div>`;
}

/** The row of a news, in the forms that it has in the app's lists. */
function suggestionRow({ news, counts }: Suggestion) {
  const { id, thumbnail, layout } = news;
  const title = markup`<div class="comlayout-newslist__tit">${news.title}</div>`;
  const status = markup`<div class="comlayout-newslist__status">
    <div class="comlayout-newslist__time">${timeFormat(news)}</div>${counts && countLine(news, counts)}
  </div>`;
  const photo = markup`<img class="comlayout-newslist__photo" src="${thumbnail}" alt="">`;
  const text = (...parts: readonly Markup[]) =>
    markup`<div class="comlayout-newslist__content">${parts}</div>`;
  const forms = [[photo, text(title, status)], [text(title, status), photo], [text(title, photo, status)]];
  const form = thumbnail ? forms[layout ?? -1] : [text(title, status)];
  // A form that the app does not know shows nothing, as in the lists.
  if (!form) return undefined;
  return markup`<button class="comlayout-newslist" onclick="${callOf('suggestClick', id)}">${form}</button>`;
}

function countLine(
  { commentSwitch, hits = 0 }: NewsItem,
  { comments, isHot }: NonNullable<Suggestion['counts']>,
) {
  const count = (kind: string, value?: number) =>
    markup`<span class="comlayout-newslist__operate comlayout-newslist__operate--${kind}">${value}</span>`;
  return markup`<div class="comlayout-newslist__operatewrap">${[
    count(commentSwitch === false ? 'unreply' : 'reply', comments),
    count('read', hits),
    ...(isHot ? [count('hot')] : []),
  ]}</div>`;
}
