import dayjs from 'dayjs';
import { readTime } from '#/common/utils/readTime';
import { asNumber, asText, listOf, recordOf } from '#/host/json';
import { texts } from '../texts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export interface CommentInfo {
  readonly id: string;
  /** Its place among the comments: the next page begins below that of the last one. */
  readonly cmtId: string;
  /** Who wrote it. */
  readonly uid: string;
  readonly opTime?: number | string;
  readonly content: string;
  /** When it was written, told from now. A copy of the comment keeps the words of its own time. */
  readonly displayOpTime: string;
}

const readComment = recordOf(
  {
    id: asText,
    cmt_id: asText,
    uid: asText,
    op_time: (value: unknown) => asNumber(value) ?? asText(value),
    content: asText,
  },
  'id',
  'cmt_id',
);

/** Reads comments as the interaction service tells them. */
export function getCommentInfos(items: unknown): readonly CommentInfo[] | undefined {
  return listOf(readComment)(items)?.map(
    ({ id, cmt_id: cmtId, uid = '', op_time: opTime, content = '' }) => ({
      id,
      cmtId,
      uid,
      opTime,
      content,
      get displayOpTime() {
        return timeText(opTime);
      },
    }),
  );
}

function timeText(opTime?: number | string): string {
  const time = readTime(opTime);
  if (!time) return '';
  const age = dayjs().diff(time);
  if (age < 0 || age > DAY) return time.format('MM-DD HH:mm');
  const { hourAgo, minuteAgo, justNow } = texts.common;
  if (age >= HOUR) return `${Math.floor(age / HOUR)}${hourAgo}`;
  return age >= MINUTE ? `${Math.floor(age / MINUTE)}${minuteAgo}` : justNow;
}
