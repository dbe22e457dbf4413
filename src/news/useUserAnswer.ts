import { useState } from 'react';
import { useAnswer } from '#/common/utils/useAnswer';
import { useEvent } from './events';

/**
 * What the host answers about the user. Each other user makes it another question: earlier answers come too late. So
 * does a renewed session where the answer was no, or none.
 */
export function useUserAnswer<Answer>(ask: () => Promise<Answer>, isWanted = true): Answer | undefined {
  const newQuestion = () => () => ask();
  const [question, setQuestion] = useState(newQuestion);
  const answer = useAnswer(isWanted ? question : undefined);
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (isOther || !answer) setQuestion(newQuestion);
  });
  return answer;
}
