import { useRef, useState } from 'react';
import { handleGuestMode } from '#/host/user';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
import { sameSender, useNewsStore } from '../store/configureStore';

/** The most signs that a comment has. */
export const MAX_LENGTH = 140;

export interface CommentInputHandle {
  /** Puts a text into the input, or only in the place of another one. A text that is too long leaves it as it is. */
  hanleChangeText: (text: string, insteadOf?: string) => void;
}

interface Way {
  onSend: (text: string) => Promise<void>;
  /** Takes a text that has waited for a log-in. */
  onLogIn?: (text: string) => Promise<void> | void;
  /** Hears whether the text waits for a log-in, and each change while it does. */
  onWait?: (isWaiting: boolean, text: string) => void;
}

/**
 * The text of a comment input and its way out, one press after the other. That of a guest stays and waits for the
 * log-in; of all inputs only the one where a guest has pressed last does.
 */
export function useCommentText({ onSend, onLogIn = onSend, onWait }: Way) {
  const [text, setText] = useState('');
  const store = useNewsStore();
  // Text and state as they are now, also between two renderings.
  const input = useRef({ text, isWaiting: false, isBusy: false }).current;

  const wait = (isWaiting: boolean) => {
    if (!isWaiting && !input.isWaiting) return;
    input.isWaiting = isWaiting;
    onWait?.(isWaiting, input.text);
  };
  const hanleChangeText = (next: string, insteadOf = input.text) => {
    if (next.length > MAX_LENGTH || insteadOf !== input.text) return;
    input.text = next;
    setText(next);
    if (input.isWaiting) wait(true);
  };

  const run = async (work: () => Promise<void>) => {
    if (input.isBusy) return;
    input.isBusy = true;
    // Where the host does not tell who it is, the text stays for another press.
    await work().catch(() => undefined);
    input.isBusy = false;
  };
  const press = () =>
    run(async () => {
      const isSameSender = sameSender(store);
      const isGuest = await handleGuestMode();
      wait(isGuest);
      if (isGuest) emit(EventType.NEWS_LAST_EDIT_TEXT_INPUT_CHANGE, input);
      else if (await isSameSender()) await onSend(input.text);
    });

  useEvent('LOGIN_STATE_CHANGE', (isLoggedIn) => {
    if (!isLoggedIn || !input.isWaiting) return;
    void run(async () => {
      await onLogIn(input.text);
      wait(false);
    });
  });
  useEvent('NEWS_LAST_EDIT_TEXT_INPUT_CHANGE', (last) => {
    if (last !== input) wait(false);
  });
  return { text, hanleChangeText, press };
}
