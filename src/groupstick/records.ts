import { asText, asTextOrNumber, recordOf } from '#/host/json';

/** The kinds of messages, as the chat numbers them. */
export const IMGSMessageType = {
  unknown: 0,
  text: 1,
  box: 2,
  file: 3,
  video: 4,
  audio: 5,
  picture: 6,
  meeting: 7,
  groupNotice: 8,
  rich: 9,
  link: 10,
} as const;

/** Kinds by the type of their content. A message of any other one cannot be drawn. */
const TYPES = {
  'text/plain': IMGSMessageType.text,
  'rich/xml': IMGSMessageType.rich,
  'file/xml': IMGSMessageType.file,
  'img/xml': IMGSMessageType.picture,
  'video/xml': IMGSMessageType.video,
  'link/xml': IMGSMessageType.link,
  'audio/xml': IMGSMessageType.audio,
  'box/xml': IMGSMessageType.box,
} as const;

type ContentType = keyof typeof TYPES;
export type DrawnType = (typeof TYPES)[ContentType];

const isDrawn = (type: string): type is ContentType => Object.hasOwn(TYPES, type);
const asWords = (value: unknown) => (typeof value === 'string' ? value : undefined);
const asContentType = (value: unknown) => (typeof value === 'string' && isDrawn(value) ? value : undefined);

const readRecord = recordOf(
  {
    conv_id: asText,
    conv_msg_id: asText,
    uid: asText,
    create_time: asWords,
    msg_time: asText,
    msg_info: recordOf(
      { content: asText, content_type: asContentType, data_biz: asText, sender_id: asTextOrNumber },
      'content_type',
    ),
  },
  'conv_id',
  'conv_msg_id',
  'msg_info',
);

/** A pinned message. */
export interface IMGSMessage {
  type: DrawnType;
  conv_id: string;
  conv_msg_id: string;
  content: string;
  /** As the chat has it, which gets it back with a reply. */
  sender_id?: string | number;
  msg_time?: string;
  /** Who pinned it, and when. */
  uid?: string;
  create_time?: string;
}

/** Gives nothing for a record that cannot be drawn. */
export function messageWithData(record: unknown): IMGSMessage | undefined {
  const read = readRecord(record);
  if (!read) return undefined;
  const { msg_info, ...pin } = read;
  const { content = '', content_type, data_biz, sender_id } = msg_info;
  if (content_type === 'box/xml' && data_biz === 'bonus') return undefined;
  return { ...pin, type: TYPES[content_type], content, sender_id };
}
