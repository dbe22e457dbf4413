import { useState } from 'react';
import { useAnswer } from '#/common/utils/useAnswer';
import { getCurrentUser } from '#/host/user';
import { useEvent } from './events';

/** Each other user makes it another question, to which earlier answers come too late. */
const newQuestion = () => () => getCurrentUser();

/** Who is signed in. Until the host has told it is nobody. */
export function useCurrentUserId(): string | undefined {
  const [ask, setAsk] = useState(newQuestion);
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (isOther) setAsk(newQuestion);
  });
  return useAnswer(ask)?.user_id;
}
