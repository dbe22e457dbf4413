import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { getUser, knownUser } from '#/common/utils/useUser';
import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import type { WebPage } from '#/common/views/widget/webview/webSource';
import { listen, trigger } from '#/host/eventCenter';
import { readRecord } from '#/host/json';
import type { CommentInfo } from '../comment/CommentInfo';
import { articleDocument, type ArticleContent } from './articleDocument';
import {
  APP_SAYS,
  PAGE_SAYS,
  readPageMessage,
  type AppMessage,
  type PageComment,
  type PageMessage,
} from './articleMessages';

export interface ArticleViewProps {
  newsId: string;
  /** Another record loads the page anew, which then shows its beginning. */
  content: ArticleContent;
  /** Where relative addresses in the article start. */
  baseURL?: string;
  /** Those that the page shows. */
  comments: readonly CommentInfo[];
  /** How many the news has in all. */
  commentCount: number;
  /** The page works, for the first time. */
  onReady?: () => void;
  /** Something in the page was tapped. */
  onTap: (message: PageMessage) => void;
}

/** Shows an article as a page of its own, with its pictures, and keeps its comments up to date. */
export function ArticleView({
  newsId,
  content,
  baseURL,
  comments,
  commentCount,
  onReady,
  onTap,
}: ArticleViewProps) {
  const page = useRef<WebPage>(null);
  // A random text: frames inside the page, which can speak to the app on phones, must not guess it.
  const [uuid] = useState(() => Math.random().toString(36).slice(2));
  const html = useMemo(() => articleDocument(content, { newsId, uuid }), [content, newsId, uuid]);
  // A page that loads anew has forgotten what it was told.
  const [loads, setLoads] = useState(0);
  /** Those whose comments the page shows without knowing their names. */
  const strangers = useRef<readonly string[]>([]);

  const tell = (message: AppMessage) => trigger(APP_SAYS, JSON.stringify({ ...message, newsId }));

  /** Has the page show who a user is. */
  const introduce = async (uid: string) => {
    const { name, icon: url } = await getUser(uid);
    if (url) tell({ command: 'replace avatar', payload: { map: { uid, url } } });
    tell({ command: 'replace username', payload: { map: { uid, name } } });
  };

  const hear = useEffectEvent((text: string) => {
    const message = readPageMessage(text);
    if (message?.uuid !== uuid) return;
    const { urls = [] } = message.payload ?? {};
    switch (message.command) {
      case 'bridge ready':
        return setLoads((count) => count + 1);
      case 'pic cache':
        return tell({ command: 'replace img', payload: { picMap: copiesOf(urls) } });
      case 'pic comment':
        // Scripts of an article learn about nobody else.
        return strangers.current.forEach((uid) => urls.includes(uid) && void introduce(uid));
      default:
        return onTap(message);
    }
  });

  useEffect(() => {
    const ends = [
      listen(PAGE_SAYS, (text) => hear(text)),
      // It reaches every article that is open, and scripts of this one must not hear what is told to others.
      listen(APP_SAYS, (text) => {
        if (readRecord(text)?.newsId === newsId) page.current?.postMessage(text);
      }),
    ];
    return () => ends.forEach((end) => end());
  }, [newsId]);

  const start = useEffectEvent(() => {
    if (loads === 1) onReady?.();
    tell({ command: 'pic cache' });
  });
  const showComments = useEffectEvent(() => {
    const commentList = comments.map(({ uid, content, displayOpTime }): PageComment => {
      const { name: userName, icon: userIcon } = knownUser(uid);
      return { uid, content, displayOpTimeTemp: displayOpTime, userName, userIcon };
    });
    strangers.current = commentList.filter(({ userName }) => !userName).map(({ uid }) => uid);
    tell({ command: 'comment change', commentList, commentCount });
  });
  useEffect(() => {
    if (loads > 0) start();
  }, [loads]);
  useEffect(() => {
    if (loads > 0) showComments();
  }, [loads, comments, commentCount]);

  return (
    <KSTWebView
      ref={page}
      source={{ html, baseUrl: baseURL }}
      automaticallyAdjustContentInsets={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      domStorageEnabled={false}
      // Else Android tells an article where its reader is, without a question, as soon as the app itself may know.
      geolocationEnabled={false}
      // Frames inside may load what they like; the article itself stays. Only iOS asks for frames, too.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || url.startsWith('about:')}
      onMessage={({ nativeEvent: { data } }) => {
        // Any text may come, from the article's own scripts and from frames inside. Only its page knows the id.
        if (data.includes(uuid)) trigger(PAGE_SAYS, data);
      }}
    />
  );
}

/** A web view may not load the phone's files, so each picture keeps its own address. */
function copiesOf(addresses: readonly string[]) {
  return Object.fromEntries(addresses.map((address) => [address, address]));
}
