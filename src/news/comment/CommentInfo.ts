import { asNumber, asText, listOf, recordOf } from '#/host/json';
import { commentTime } from '../timeTexts';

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
        return commentTime(opTime);
      },
    }),
  );
}
