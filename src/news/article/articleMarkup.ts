import { Dimensions } from 'react-native';
import { decodeAddress } from '#/common/utils/decode';

/*
 * Turns what editors write into an article into what its page shows. Any markup may come in, and any script: both stay.
 * Values keep the escapes that they had in the article; only signs that would end them are escaped anew. What has no end
 * is matched up to the end of the text: to look for it again from each beginning would hold up the app for minutes where
 * somebody wants that.
 */

const VOTE = 'cmp://com.qz.social.vote/VoteDetail?voteId=';
const ACTIVITY = 'cmp://com.qz.social.activity/actDetail?actId=';

const inQuotes = (value: string) =>
  value.replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Rewrites the links to one kind of thing, as the editor writes them: on one line, with these two attributes. */
function replaceLinks(html: string, kind: string, rewrite: (id: string, text: string) => string): string {
  const links = new RegExp(`<a data-cmp="${kind}" data-id="([^"]*)">(.+?)(</a>|$)`, 'gm');
  return html.replace(links, (link, id: string, text: string, end: string) =>
    end ? rewrite(id, text) : link,
  );
}

const pageLink = (address: string) => (id: string, text: string) =>
  `<a href="javascript:void(0)" pageUrl="${address}${inQuotes(id)}">${text}</a>`;

export const handlePoll = (html: string) => replaceLinks(html, 'poll', pageLink(VOTE));

export const handleActivity = (html: string) => replaceLinks(html, 'activity', pageLink(ACTIVITY));

/** Shows the videos of an outside site in its player; without the address of one they stay links. */
export function handleVideo(html: string, player?: string): string {
  if (!player) return html;
  return replaceLinks(
    html,
    'txvideo',
    (id) =>
      `<iframe frameborder="0" width="340" height="280" src="${inQuotes(`${player}?vid=${id}`)}&tiny=0&auto=0" allowfullscreen></iframe>`,
  );
}

export const handleSpecialTag = (html: string, player?: string) =>
  handleVideo(handleActivity(handlePoll(html)), player);

const FILE_ID = '[\\da-f]{8}(?:-[\\da-f]{4}){3}-[\\da-f]{12}';
const PICTURES = /<img[^>]*(?:>|$)/gi;
// What stands in the article itself is there at once.
const SOURCE = /\ssrc="(?!data:)([-\w+&@#/%?=~|!:,.;]+[-\w+&@#/%=~|])"/i;
const STORED_PICTURES = new RegExp(`data-src=(["'])(${FILE_ID})\\1`, 'gi');
const RECORDINGS = /<img data-id=("[^"]*"|'[^']*') data-cmp=(?:"audio"|'audio')[^>]*(?:>|$)/g;
const LINKED_PICTURES = /<a href=[^<]*<img[^<]*<\/a>/gi;
const OPENS_VIEWER = / onclick=(?:"normalGoBigPicView\([^)"]*\)"|'normalGoBigPicView\([^)']*\)')/;
const VIDEO_ADDRESS = /^(https?|ftp|file|cmp):\/\/.*\.(mpg|wmv|3gp|mp4|mov|flv)$/;

/** Shows the stored files of an article, which lie at the content service. Pictures wait until the app shows them. */
export function parse_news_image(html: string, csHost: string): string {
  const addressOf = (id: string) => `${csHost}download?dentryId=${id}&size=960`;
  const shown = html.replace(PICTURES, (tag) =>
    tag.includes('data-cmp="video"')
      ? videoOf(tag, addressOf)
      : tag.replace(SOURCE, (_source, address: string) => ` ${waiting(decodeAddress(address))}`),
  );
  if (!new RegExp(FILE_ID).test(shown) && shown.search(RECORDINGS) < 0) return shown;
  return shown
    .replace(RECORDINGS, (tag) => recordingOf(tag, addressOf))
    .replace(STORED_PICTURES, (_source, _quote, id: string) => waiting(addressOf(id)))
    .replace(LINKED_PICTURES, (link) => link.replace(OPENS_VIEWER, ''));
}

/** The address of a picture that has not been shown yet. */
const waiting = (address: string) => `esrc="${inQuotes(address)}"`;

/** What stands in a tag, as it is written; empty where there is nothing. */
function attribute(tag: string, name: string): string {
  const [, double, single] = new RegExp(`\\s${name}=(?:"([^"]*)"|'([^']*)')`, 'i').exec(tag) ?? [];
  return inQuotes(double ?? single ?? '');
}

function videoOf(tag: string, addressOf: (id: string) => string): string {
  const [id, cover, title] = ['data-id', 'video-cover', 'title'].map((name) => attribute(tag, name)) as [
    string,
    string,
    string,
  ];
  const [height, width] = ['height', 'width'].map((name) => parseFloat(attribute(tag, name)));
  const share = height && width ? height / width : 3 / 4;
  const shownWidth = Dimensions.get('window').width - 20 || 360;
  const address = VIDEO_ADDRESS.test(id) ? id : `${addressOf(id)}&attachment=true`;
  return (
    `<video src="${address}" width="${shownWidth}" height="${shownWidth * share}" title="${title}" preload="none"` +
    ` controls="controls" controlsList="nodownload" style="object-fit:contain"` +
    ` poster="${cover && addressOf(cover)}"></video>`
  );
}

function recordingOf(tag: string, addressOf: (id: string) => string): string {
  const [, id] = /data-id="([^"]*)"/.exec(tag) ?? [];
  if (!id) return tag;
  const asMp3 = tag.includes('audio-type="mp3"') ? '' : '&attribute=mp3&attachment=true&name=audio.mp3';
  const isStored = new RegExp(`^${FILE_ID}$`).test(id);
  const address = isStored ? addressOf(id).replace('&size=960', asMp3) : id;
  return getAudioHtml(address, attribute(tag, 'title'));
}

/** A player for a recording. The page's script finds its parts by their classes and their order. */
export function getAudioHtml(address: string, title: string): string {
  const sources = ['mpeg', 'ogg', 'wav'].map(
    (type) => `<source src="${inQuotes(address)}" type="audio/${type}">`,
  );
  return (
    `<div class="audio-wrapper"><div class="sound-icon" isAudioTag="true"><div><div></div></div>` +
    `<audio preload="none">${sources.join('')}</audio></div>` +
    `<div class="audio-info"><p class="title">${inQuotes(title)}</p><span class="audio-time"></span></div>` +
    `<div class="audio-track"><div class="audio-progress"></div></div></div>`
  );
}
