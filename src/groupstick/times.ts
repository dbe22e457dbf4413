import dayjs, { type Dayjs } from 'dayjs';
import { texts } from './texts';

const textOf = (time: Dayjs) => (time.isValid() ? time.format('YYYY-MM-DD HH:mm') : '');

/** When a message was pinned. */
export function stickTime(create_time: string | undefined): string {
  const time = dayjs(create_time || null);
  return time.isSame(dayjs(), 'day') ? texts.message.today : textOf(time);
}

/** When a message was sent, which the chat tells in milliseconds. */
export const sendTime = (msg_time: string | undefined) => textOf(dayjs(msg_time ? Number(msg_time) : null));
