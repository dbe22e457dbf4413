import { Markup } from '#/common/utils/markup';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ICONS } from './icons';

/** The width that the page is drawn for, and what a "rem" is there. */
const DESIGN = { width: 750, rem: 120 };

/** The look of an article's page. Its sizes follow the window, and the font level that the user chose in the host. */
export function articleStyle(fontLevel: number): Markup {
  const rem = DESIGN.rem * ((fontLevel + 9) / 10);
  const rootSize = `html { font-size: ${(rem / DESIGN.width) * 100}vw }`;
  const mostRootSize = `@media (min-width: ${DESIGN.width}px) { html { font-size: ${rem}px } }`;
  return new Markup(`${rootSize} ${mostRootSize} ${STYLE}`);
}

const { COLOR1, COLOR2, COLOR3, COLOR4, COLOR5, COLOR7, COLOR9, COLOR10 } = StaticColor;

const STYLE = `
body {
  margin: 0; color: ${COLOR1}; background: ${COLOR7}; font-size: .28rem; overflow-wrap: break-word; -webkit-text-size-adjust: none;
  font-family: -apple-system-font, BlinkMacSystemFont, 'Helvetica Neue', 'PingFang SC', 'Hiragino Sans GB',
    'Microsoft YaHei UI', 'Microsoft YaHei', Arial, Roboto, sans-serif
}
@media (min-width: 600px) { body { font-size: .17rem } }
[role=button], [onclick], a { cursor: pointer; -webkit-tap-highlight-color: rgba(0, 0, 0, .08) }
.article { padding: 10px 10px 0 }
.extras { clear: both; padding: 0 10px 60px }
.article > h3 { margin: 0; padding-bottom: 10px; font-size: 1.3em; line-height: 1.4; letter-spacing: .6px }
.info { display: flex; align-items: center; margin: 5px 0; padding: 12px 0; border-bottom: 1px solid #ccc; color: gray; font-size: 15px }
.source { max-width: 200px; margin-inline-start: 12px; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; font-size: 13px }
.content > :first-child { margin-top: 0 }
.content { padding-top: 10px; overflow-x: auto; line-height: 1.7; letter-spacing: .6px }
.content img { max-width: 98%; height: auto }
.content video { max-width: 100%; background: ${COLOR1} }
.content iframe { box-sizing: border-box }
img[esrc] { display: none !important }
a { color: ${COLOR3}; text-decoration: none }
a:where(:not([href]):not([pageUrl]):not([dentryId]):not([onclick])) { color: inherit; cursor: auto }
.files { margin-top: 1em }
.tags { margin-top: 28px }
.tag { display: inline-block; box-sizing: border-box; height: 35px; margin: 10px 13px 0 0; vertical-align: top }
img.tag { width: 35px; object-fit: contain }
.pill {
  max-width: 150px; padding: 0 14px; overflow: hidden; border: 1px solid; border-radius: 20px 20px 20px 6px;
  color: ${COLOR1}; font-size: 14px; line-height: 33px; text-overflow: ellipsis; white-space: nowrap
}
.pill0 { border-color: #ffd2d2; background: rgba(255, 111, 111, .12) }
.pill1 { border-color: #c5e9ff; background: rgba(56, 173, 255, .12) }
.pill2 { border-color: #e4dfdf; background: rgba(204, 204, 204, .26) }

.audio-wrapper { position: relative; margin: 20px 0; overflow: hidden; padding-top: 20px; background: ${COLOR10}; line-height: 25px }
.sound-icon { position: absolute; top: 8px; margin-inline-start: 8px; width: 34px; height: 34px; cursor: pointer }
.sound-icon > div { display: flex; align-items: center; justify-content: center; box-sizing: border-box; height: 100%; border: 1px solid #23527c; border-radius: 50% }
.sound-icon > div > div { margin-left: 4px; border: solid transparent; border-width: 9px 0 9px 13px; border-left-color: #23527c }
.playing .sound-icon > div > div { width: 13px; height: 13px; margin: 0; border: 0; background: #23527c }
.audio-info { display: flex; align-items: center; margin: -8px 10px 0; margin-inline-start: 52px; height: 25px }
.audio-info .title { flex: 1; margin: 0; overflow: hidden; color: #666; font-size: 15px; text-overflow: ellipsis; white-space: nowrap }
.audio-time { margin-inline-start: 8px; color: #999; font-size: 12px }
.audio-track { margin-top: 12px }
.audio-progress { width: 0; height: 2px; background: #0090ff }
.toast {
  position: fixed; bottom: 20%; left: 50%; max-width: 80%; padding: 8px 14px; border-radius: 6px; transform: translateX(-50%);
  color: ${COLOR7}; background: rgba(0, 0, 0, .75); font-size: 14px
}

.comlayout-newslist-wrap, .comlayout-commtentlist-wrap:not(:empty) { padding: 0 10px; border-top: 8px solid ${COLOR10} }
.comlayout-newslist-title, .comlayout-commtentlist-total { padding: 12px 0 4px; font-weight: bold }
.comlayout-newslist, .comlayout-commtentlist__operate, .comlayout-commtentlist-btn {
  all: unset; display: block; box-sizing: border-box; width: 100%; outline: revert; cursor: pointer
}
.comlayout-newslist { display: flex; padding: 10px 0; border-bottom: 1px solid ${COLOR9} }
.comlayout-newslist:last-child { border: 0 }
.comlayout-newslist__photo { flex: none; width: 70px; height: 70px; object-fit: cover; background: ${COLOR10} }
.comlayout-newslist__photo:first-child { margin-inline-end: 10px }
.comlayout-newslist__photo:last-child { margin-inline-start: 10px }
.comlayout-newslist__content { display: flex; flex: 1; flex-direction: column; justify-content: space-between; min-width: 0 }
.comlayout-newslist__content .comlayout-newslist__photo { width: 100%; height: 29vw; margin: 6px 0 0 }
.comlayout-newslist__tit, .comlayout-commtentlist__con { display: -webkit-box; overflow: hidden; line-height: 1.5; -webkit-box-orient: vertical; -webkit-line-clamp: 2 }
.comlayout-newslist__status { display: flex; align-items: center; margin-top: 6px; color: ${COLOR4}; font-size: 12px }
.comlayout-newslist__time { flex: 1 }
.comlayout-newslist__operatewrap { display: flex }
.comlayout-newslist__operate { min-height: 16px; line-height: 16px; margin-inline-start: 10px; padding-inline-start: 19px; background: left center / 15px no-repeat }
.comlayout-newslist__operate--reply { background-image: url("${ICONS.reply}") }
.comlayout-newslist__operate--unreply { background-image: url("${ICONS.unreply}") }
.comlayout-newslist__operate--read { background-image: url("${ICONS.read}") }
.comlayout-newslist__operate--hot { background-image: url("${ICONS.hot}") }
[dir=rtl] .comlayout-newslist__operate { background-position-x: right }
.comlayout-newslist__tit, .comlayout-newslist__time, .comlayout-commtentlist__tit, .comlayout-commtentlist__time,
.comlayout-commtentlist__con { unicode-bidi: plaintext }
[dir=rtl] .comlayout-newslist__tit, [dir=rtl] .comlayout-newslist__time, [dir=rtl] .comlayout-commtentlist__con { text-align: right }

.comlayout-commtentlist__content { position: relative; padding: 10px 0 10px 46px; border-bottom: 1px solid ${COLOR9} }
[dir=rtl] .comlayout-commtentlist__content { padding: 10px 46px 10px 0 }
.comlayout-commtentlist__photo { position: absolute; margin-inline-start: -46px }
.comment-user-img { width: 36px; height: 36px; border-radius: 50%; object-fit: cover }
.comlayout-commtentlist__head { display: flex; flex-direction: row-reverse; justify-content: space-between; font-size: 13px }
.comlayout-commtentlist__time { flex: none; margin-inline-start: 10px; color: ${COLOR4} }
.comlayout-commtentlist__tit { overflow: hidden; color: ${COLOR2}; text-overflow: ellipsis; white-space: nowrap }
.comlayout-commtentlist__con { margin-top: 4px; white-space: pre-wrap; -webkit-line-clamp: 10 }
.comlayout-commtentlist__operatewrap { display: flex; justify-content: flex-end }
.comlayout-commtentlist__operate { width: auto; padding: 6px 0 6px 12px; color: ${COLOR4}; font-size: 12px }
.comlayout-commtentlist-btn { margin: 12px 0; padding: 10px; border: 1px solid ${COLOR5}; border-radius: 4px; text-align: center }
`;
