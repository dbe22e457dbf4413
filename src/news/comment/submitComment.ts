import { dismissKeyboard } from '#/common/utils/dismissKeyboard';
import { Toast } from '#/common/views/widget/Toast';
import { sameSender, type NewsThunk } from '../store/configureStore';
import { texts } from '../texts';

export interface Submission {
  /** Comes first. Gives false where the comment is not to be sent; the user then knows why. */
  prepare: (text: string) => boolean | Promise<boolean>;
  send: (text: string) => Promise<unknown>;
  /** Empties the input, unless the user has written on since. */
  clear: (written: string) => void;
}

/** Sends what a user has written, and tells how it went. What the next user would sign stays in the input. */
export function submitComment(
  written: string,
  { prepare, send, clear }: Submission,
): NewsThunk<Promise<void>> {
  return async (_dispatch, getState) => {
    const text = written.trim();
    const { commentEmpty, commentSuccess, commentFail } = texts.comment;
    if (!text) return Toast.show(commentEmpty);
    dismissKeyboard();
    const isSameSender = sameSender({ getState });
    try {
      if (!(await prepare(text)) || !(await isSameSender())) return;
      await send(text);
      clear(written);
      Toast.show(commentSuccess);
    } catch {
      Toast.show(commentFail);
    }
  };
}
