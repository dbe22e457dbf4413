import { useEffect, useState } from 'react';
import { DebugLog } from './DebugLog';

/**
 * The answer to a question, as soon as it is there. `ask`, from `useCallback`, is the question: with another one the
 * last answer is forgotten, and one that is still on its way is dropped when it comes. Undefined asks nothing.
 */
export function useAnswer<Answer>(ask: (() => Promise<Answer>) | undefined): Answer | undefined {
  const [last, setLast] = useState<{ ask: typeof ask; answer: Answer }>();
  useEffect(() => {
    let isWanted = true;
    ask?.().then(
      (answer) => isWanted && setLast({ ask, answer }),
      (error: unknown) => DebugLog.log('No answer', String(error)),
    );
    return () => {
      isWanted = false;
    };
  }, [ask]);
  return last && last.ask === ask ? last.answer : undefined;
}
