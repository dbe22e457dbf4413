import { asNumber, asText, isRecord, readRecord, recordOf } from '#/host/json';

/* What the page of an article and the app say to each other: JSON text, in two events of the host. */
export const PAGE_SAYS = 'rnnews_news_h5_to_rn';
export const APP_SAYS = 'rnnews_news_rn_to_h5';

/** A comment as the page shows it. */
export interface PageComment {
  uid: string;
  /** Name and avatar follow by messages of their own where the app does not know them yet. */
  userName?: string;
  userIcon?: string;
  content: string;
  displayOpTimeTemp: string;
}

export type AppMessage =
  /** Asks for the pictures that the page has not shown yet. */
  | { command: 'pic cache' }
  | { command: 'replace img'; payload: { picMap: Readonly<Record<string, string>> } }
  | { command: 'replace avatar'; payload: { map: { uid: string; url: string } } }
  | { command: 'replace username'; payload: { map: { uid: string; name: string } } }
  | { command: 'comment change'; commentList: readonly PageComment[]; commentCount: number };

const readPayload = recordOf({
  /** Of pictures; the ids of users in "pic comment". */
  urls: (value) => (Array.isArray(value) ? value.map((entry) => asText(entry) ?? '') : undefined),
  selected: asNumber,
  index: asNumber,
  url: asText,
  dentryId: asText,
  name: asText,
  tagId: asText,
  tagName: asText,
  newsId: asText,
});

const readMessage = recordOf(
  {
    command: asText,
    uuid: asText,
    // A suggestion is told by its id alone.
    payload: (value) => readPayload(isRecord(value) ? value : { newsId: value }),
  },
  'command',
);

export type PageMessage = NonNullable<ReturnType<typeof readMessage>>;

/** The article brings scripts of its own, so a page's message is read like any other from outside. */
export const readPageMessage = (text: string) => readMessage(readRecord(text));
