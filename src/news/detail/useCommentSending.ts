import { useRef, type RefObject } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { checkCensor } from '../comment/checkCensor';
import { submitComment } from '../comment/submitComment';
import type { CommentInputHandle } from '../comment/useCommentText';
import { useEvent } from '../events';
import { validateRbac } from '../interaction/validateRbac';
import { sendComment } from '../store/commentActions';
import { useNewsDispatch } from '../store/configureStore';
import { texts } from '../texts';

interface Commented {
  newsId: string;
  bizContextId: string | undefined;
  parentObjectId: string;
  /** Holds the comment input. */
  bar: RefObject<CommentInputHandle | null>;
  /** Reports that the user has written a comment. */
  reportUse: () => void;
}

/** Sends what is written below a news. The text of a guest waits until somebody has logged in, and is sent once. */
export function useCommentSending({ newsId, bizContextId, parentObjectId, bar, reportUse }: Commented) {
  const dispatch = useNewsDispatch();
  const waiting = useRef<string>(undefined);
  const isBusy = useRef(false);

  /** What a guest has left may be on its way when the user presses the button again. */
  const once = async (work: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    await work();
    isBusy.current = false;
  };

  const submit = (written: string, skipCheck = false) =>
    dispatch(
      submitComment(written, {
        prepare: (text) => {
          reportUse();
          return skipCheck || checkCensor(text);
        },
        send: (text) => dispatch(sendComment(newsId, text, bizContextId, parentObjectId)),
        clear: (sent) => bar.current?.hanleChangeText('', sent),
      }),
    );
  const handleSendComment = (written: string, skipCheck?: boolean) => once(() => submit(written, skipCheck));

  const detailInputStateChange = (needToSendTextAfterLogin: boolean, text: string) => {
    waiting.current = needToSendTextAfterLogin ? text : undefined;
  };

  const sendWaiting = async (text: string) => {
    waiting.current = undefined;
    if (await validateRbac('comments').catch(() => false)) await submit(text);
    else Toast.show(texts.comment.rbacFail);
  };
  useEvent('LOGIN_STATE_CHANGE', (isLoggedIn) => {
    const text = waiting.current;
    if (isLoggedIn && text !== undefined) void once(() => sendWaiting(text));
  });

  return { handleSendComment, detailInputStateChange };
}
