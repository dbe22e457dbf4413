import type { AppMessage, PageComment } from './articleMessages';

declare global {
  interface Window {
    /** The app's ear, on phones. */
    ReactNativeWebView?: Ear;
    /** What the one above speaks through on iOS. */
    webkit?: { messageHandlers?: { ReactNativeWebView?: Ear } };
  }
}

interface Ear {
  postMessage(text: string): void;
}

export interface ArticlePageValues {
  newsId: string;
  /** Which view the page belongs to. Neither frames inside the page nor the article's own scripts know it. */
  uuid: string;
  /** The pictures that stand in for avatars and for the first picture of a video. */
  userIcon: string;
  videoBg: string;
  texts: { allComments: string; report: string; moreComments: string };
}

/**
 * Makes the page of an article work, and talks with the app. It runs before anything that stands in the article, whose
 * scripts could else read the page's id and speak in its name.
 */
export default function articlePage({ newsId, uuid, userIcon, videoBg, texts }: ArticlePageValues) {
  const MOST_COMMENTS = 5;
  const SECOND = 1000;
  /** In one second. */
  const MOST_ANSWERS = 20;
  /** Bookmarks are no links, and may hold much of an article. */
  const LINK = 'a[href], a[pageUrl], a[dentryId]';

  // What the id goes through is taken now: later, the article may have put something of its own in its place.
  document.currentScript?.remove();
  const { parent } = window;
  const { stringify } = JSON;
  const { now } = Date;
  const ear = window.webkit?.messageHandlers?.ReactNativeWebView ?? window.ReactNativeWebView;
  const tellApp = ear?.postMessage.bind(ear);

  function tell(command: string, payload: unknown = null) {
    const text = `{"command":"${command}","uuid":"${uuid}","payload":${stringify(payload)}}`;
    if (tellApp) tellApp(text);
    else parent.postMessage(text, '*');
  }

  let [answers, countedSince] = [0, 0];
  /** Answers the app. An article can ask in its place, and some would do so without end. */
  function answer(command: string, payload: unknown) {
    if (now() - countedSince > SECOND) {
      countedSince = now();
      answers = 0;
    }
    answers += 1;
    if (answers <= MOST_ANSWERS) tell(command, payload);
  }

  function hear(event: Event) {
    const { isTrusted, source, data } = event as MessageEvent<string>;
    // The app's messages are raised by script on a phone, and come from the page around in a browser. All others
    // are of frames inside, or of the article's own scripts.
    if (tellApp ? isTrusted : source !== parent) return;
    const message = JSON.parse(data) as AppMessage & { newsId: string };
    if (message.newsId !== newsId) return;
    switch (message.command) {
      case 'pic cache':
        return askForPictures();
      case 'replace img':
        return showPictures(message.payload.picMap);
      case 'replace avatar':
        return ofUser(message.payload.map.uid, 'comment-user-img', (picture) =>
          picture.setAttribute('src', message.payload.map.url),
        );
      case 'replace username':
        return ofUser(message.payload.map.uid, 'comlayout-commtentlist__tit', (box) => {
          box.textContent = message.payload.map.name;
        });
      case 'comment change':
        return showComments(message.commentList, message.commentCount);
    }
  }

  /** Pictures of the article are out of sight until the app shows them, and when they cannot be had. */
  function isWaiting(picture: HTMLImageElement) {
    return picture.hasAttribute('esrc');
  }

  /** The whole address, however it is written. */
  function addressOf(picture: HTMLImageElement) {
    const link = document.createElement('a');
    link.href = picture.getAttribute('esrc') ?? picture.src;
    return link.href;
  }

  function askForPictures() {
    answer('pic cache', { urls: Array.from(document.images).filter(isWaiting).map(addressOf) });
  }

  function showPictures(copies: Readonly<Record<string, string>>) {
    for (const picture of Array.from(document.images).filter(isWaiting)) {
      const address = addressOf(picture);
      const copy = copies[address];
      if (!copy) continue;
      picture.onerror = () => picture.setAttribute('esrc', address);
      // Else a long article loads dozens that nobody may come to.
      picture.loading = 'lazy';
      picture.src = copy;
      picture.removeAttribute('esrc');
      picture.style.cssText = 'max-width:98%;height:auto;clear:both;';
    }
  }

  function ofUser(uid: string, className: string, change: (element: Element) => void) {
    const all = Array.from(document.getElementsByClassName(className));
    all.filter((element) => element.getAttribute('uid') === uid).forEach(change);
  }

  /** Where they stand. The article may have something of the same name. */
  let block: HTMLElement | null | undefined;

  /** A script that writes the whole page anew leaves a dead copy of them. */
  function reviveComments() {
    if (block?.isConnected === false) document.getElementsByClassName(block.className)[0]?.replaceWith(block);
  }

  function showComments(comments: readonly PageComment[], count: number) {
    if (!block) return;
    reviveComments();
    block.textContent = '';
    if (comments.length === 0) return;
    block.append(box('-total', `${texts.allComments}(${count})`), ...comments.map(commentBox));
    if (count > MOST_COMMENTS) {
      block.append(button('-btn', texts.moreComments, () => tellTap('comment more', { index: 1 })));
    }
    answer('pic comment', { urls: comments.map(({ uid }) => uid) });
  }

  function commentBox({ uid, content, displayOpTimeTemp, ...user }: PageComment, index: number) {
    const avatar = document.createElement('img');
    avatar.className = 'comment-user-img';
    avatar.alt = '';
    avatar.src = user.userIcon ?? userIcon;
    avatar.onerror = () => {
      avatar.onerror = null;
      avatar.src = userIcon;
    };
    const name = box('__tit', user.userName ?? uid);
    for (const element of [avatar, name]) element.setAttribute('uid', uid);
    const report = button('__operate', texts.report, () => tellTap('comment report', { index }));
    return box(
      '__content',
      box('__photo', avatar),
      box('__head', box('__time', displayOpTimeTemp), name),
      box('__con', content),
      box('__operatewrap', report),
    );
  }

  /** Texts stay texts here, whatever they hold. */
  function box(part: string, ...inside: (string | Node)[]) {
    return fill(document.createElement('div'), part, inside);
  }

  function button(part: string, text: string, onClick: () => void) {
    const element = fill(document.createElement('button'), part, [text]);
    element.onclick = onClick;
    return element;
  }

  function fill(element: HTMLElement, part: string, inside: readonly (string | Node)[]) {
    element.className = `comlayout-commtentlist${part}`;
    element.append(...inside);
    return element;
  }

  /** Since when a press waits for its click. Fingers, keys and screen readers do both at once. */
  let pressedAt = -Infinity;
  let isUsed = false;
  const release = window.setTimeout.bind(window, () => (pressedAt = -Infinity));
  function press({ isTrusted }: Event, isNew: boolean) {
    if (!isTrusted) return;
    if (isNew) isUsed = false;
    if (isUsed) return;
    pressedAt = now();
    release();
  }

  /**
   * Tells what the user taps, once for each press and right after it. Scripts that tap by themselves would open page
   * after page, and nobody got out. By a label they can raise clicks like the user's, but no press.
   */
  function tellTap(command: string, payload: unknown) {
    // A script may hold up the page, and with it the release, until the user has gone on.
    const isTap = now() - pressedAt < SECOND;
    if (!isTap) return;
    // First: writing the payload can run functions of the article, which would tell more for the same press.
    pressedAt = -Infinity;
    isUsed = true;
    tell(command, payload);
  }

  function viewPictures(urls: readonly string[], selected: number) {
    tellTap('view bigPic', { selected, urls });
  }

  function wirePictures() {
    const pictures = Array.from(document.images).filter(
      (picture) =>
        !picture.hasAttribute('tag') &&
        picture.className !== 'comlayout-newslist__photo' &&
        !block?.contains(picture),
    );
    const urls = pictures.map(addressOf);
    pictures.forEach((picture, index) => {
      // The article's own handler would open the viewer a second time. A picture in a link leads where that does.
      picture.onclick = picture.closest(`${LINK}, a[onclick]`) ? null : () => viewPictures(urls, index);
      // The page has made it narrower than it was written: its height follows.
      if (parseFloat(picture.style.width) > picture.width) picture.style.height = 'auto';
    });
  }

  /** What a link within the article leads to, as in a table of contents. */
  function placeOf(href: string) {
    if (!href.startsWith('#')) return undefined;
    const name = href.slice(1);
    if (/^(top)?$/i.test(name)) return document.documentElement;
    const placeNamed = (name: string) => document.getElementById(name) ?? document.getElementsByName(name)[0];
    // Converters escape Chinese names in the links, and not at the headings.
    return placeNamed(name) ?? placeNamed(unescaped(name));
  }

  function unescaped(name: string) {
    try {
      return decodeURIComponent(name);
    } catch {
      // It only looks like one that is escaped, as "100%" does.
      return name;
    }
  }

  function showPlace(place: HTMLElement) {
    // Keys and screen readers go on from there. A link can hold the focus already.
    if (!place.hasAttribute('href')) place.tabIndex = -1;
    place.focus({ preventScroll: true });
    goTo(place);
  }

  /** Where a link has led, and how far down the page that was. */
  let shown: { place: HTMLElement; scrollY: number } | undefined;
  function goTo(place: HTMLElement) {
    // Where an article has its page glide, it would not be there yet.
    place.scrollIntoView({ behavior: 'instant' });
    shown = { place, scrollY: window.scrollY };
  }

  /** Pictures that come above a place push it away on an iPhone. Whoever has gone on since stays where he is. */
  function holdPlace() {
    if (shown?.scrollY === window.scrollY) goTo(shown.place);
  }

  function leavePlace() {
    shown = undefined;
  }

  /** The article's own listeners come first: they may do what a link is for. They may also keep a click from the window. */
  function followLast() {
    document.removeEventListener('click', follow);
    document.addEventListener('click', follow);
  }

  /** The app opens what links lead to; the page stays. */
  function follow(event: MouseEvent) {
    const isLink = (part: EventTarget): part is Element => part instanceof Element && part.matches(LINK);
    // The article's own listeners may have written the link anew, and what was pressed stands in it no more.
    const link = event.composedPath().find(isLink);
    if (!link) return;
    const isHandled = event.defaultPrevented;
    event.preventDefault();
    const [pageUrl, dentryId, name, href = ''] = ['pageUrl', 'dentryId', 'name', 'href'].map(
      (attribute) => link.getAttribute(attribute) ?? '',
    );
    const place = pageUrl ? undefined : placeOf(href);
    if (dentryId && !pageUrl) tellTap('open file', { dentryId, name });
    else if (!place) tellTap('jump actOrPoll', { url: pageUrl || href });
    else if (!isHandled) showPlace(place);
  }

  /** Videos are as wide as the page. Frames keep their size where there is room. */
  function fitFrames() {
    const width = document.documentElement.clientWidth - 20;
    for (const frame of Array.from(document.querySelectorAll<HTMLElement>('video, iframe'))) {
      const isVideo = frame instanceof HTMLVideoElement;
      // A share of the page, as in "100%", is no size.
      const [ownWidth, ownHeight] = ['width', 'height'].map((side) => Number(frame.getAttribute(side)));
      if (isVideo && frame.getAttribute('poster') === '') frame.poster = videoBg;
      // Else an iPhone would play it over the whole screen.
      if (isVideo) frame.playsInline = true;
      if (!isVideo && !(ownWidth && ownWidth > width)) continue;
      frame.style.width = `${width}px`;
      if (ownWidth && ownHeight) frame.style.height = `${(width * ownHeight) / ownWidth}px`;
      else if (isVideo) frame.style.height = `${(width * 3) / 4}px`;
    }
  }

  function begin() {
    // What belongs below the article, whatever that has left open.
    const rest = document.querySelector('template')?.content;
    block = rest?.getElementById('comments');
    if (rest) document.body.append(rest);
    wirePictures();
    fitFrames();
    document.addEventListener('load', holdPlace, true);
    for (const start of ['pointerdown', 'wheel', 'keydown']) window.addEventListener(start, leavePlace, true);
    window.addEventListener('resize', fitFrames);
    window.addEventListener('online', askForPictures);
    window.addEventListener('message', hear);
    document.addEventListener('message', hear);
    tell('bridge ready');
  }

  /** Scripts that the article defers may have put in more. */
  function finish() {
    reviveComments();
    wirePictures();
    fitFrames();
    askForPictures();
  }

  // Handlers in the document call these by name.
  Object.assign(window, {
    tagClick: (tagId: string, tagName: string) => tellTap('onclick tag', { tagId, tagName }),
    suggestClick: (id: string) => tellTap('onclick suggest', id),
    normalGoBigPicView: viewPictures,
  });
  // A link is clicked by the first event of a key, a button by the second or the last: they are one press. An article can
  // have events tell another type than theirs.
  for (const end of ['mouseup', 'keydown']) window.addEventListener(end, (event) => press(event, true), true);
  for (const end of ['keypress', 'keyup']) window.addEventListener(end, (event) => press(event, false), true);
  // Also links that are pressed while the rest of a long article is on its way lead on.
  window.addEventListener('click', followLast, true);
  // All that is written is there at the first of these, and scripts that the article defers may still be on their way. An
  // article could say so again, without end.
  document.addEventListener('readystatechange', begin, { once: true });
  window.addEventListener('DOMContentLoaded', finish, { once: true });
}
