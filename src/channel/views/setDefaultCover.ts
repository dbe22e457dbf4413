import * as Constants from '../constants/Constants';
import type { ChannelMessage } from '../records';
import homework from '../res/homework.png';
import notice from '../res/notice.png';
import report from '../res/report.png';
import study from '../res/study.png';
import task from '../res/task.png';

const COVERS: Readonly<Record<number, number | undefined>> = {
  [Constants.MESSAGE_TYPE_HOMEWORK]: homework,
  [Constants.MESSAGE_TYPE_STUDY_REPORT]: report,
  [Constants.MESSAGE_TYPE_RECENT_LEARNING]: study,
  [Constants.MESSAGE_TYPE_NOTICE]: notice,
  [Constants.MESSAGE_TYPE_TASKS]: task,
};

/** Gives a message the picture of its kind, which shows until its own is there. */
export function setDefaultCover<Message extends ChannelMessage>(
  message: Message,
): Message & { defaultCover?: number } {
  return { ...message, defaultCover: COVERS[message.message_type] };
}
