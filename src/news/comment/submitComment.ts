import { dismissKeyboard } from '#/common/utils/dismissKeyboard';
import { Toast } from '#/common/views/widget/Toast';
import { texts } from '../texts';

export interface Submission {
  /** Comes first. Gives false where the comment is not to be sent; the user then knows why. */
  prepare: (text: string) => boolean | Promise<boolean>;
  send: (text: string) => Promise<unknown>;
  /** Empties the input, unless the user has written on since. */
  clear: (written: string) => void;
}

/** Sends what a user has written, and tells how it went. */
export async function submitComment(written: string, { prepare, send, clear }: Submission): Promise<void> {
  const text = written.trim();
  const { commentEmpty, commentSuccess, commentFail } = texts.comment;
  if (!text) return Toast.show(commentEmpty);
  dismissKeyboard();
  try {
    if (!(await prepare(text))) return;
    await send(text);
    clear(written);
    Toast.show(commentSuccess);
  } catch {
    Toast.show(commentFail);
  }
}
