import dayjs from 'dayjs';
import { readTime } from '#/common/utils/readTime';
import { texts } from './texts';

const FORM = 'YYYY-MM-DD HH:mm';

/** When a message was pinned. */
export function stickTime(create_time: string | undefined): string {
  const time = readTime(create_time);
  return time?.isSame(dayjs(), 'day') ? texts.message.today : (time?.format(FORM) ?? '');
}

/** When a message was sent, which the chat tells in milliseconds. */
export const sendTime = (msg_time: string | undefined) => readTime(Number(msg_time))?.format(FORM) ?? '';
